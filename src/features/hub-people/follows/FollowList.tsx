/*
 * Lays out a list of people with a search box above it, and chooses between rows, shimmer and
 * empty view. The paging, the typed text and the refresh come from `state`, so this component
 * keeps nothing itself. A caller may pass fewer rows than were loaded, and the choice then follows
 * the rows shown.
 */
import type {ReactElement} from 'react'
import {StyleSheet} from 'react-native'

import {TextInput} from '@/ui/input/TextInput'
import {Screen} from '@/ui/layout/Screen'
import {ListView} from '@/ui/list/ListView'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {PeopleShimmer} from '../PersonRow'
import type {FollowListItem} from './followListApi'
import {FollowListEmpty, type FollowListEmptyProps} from './FollowListEmpty'
import type {FollowListState} from './useFollowList'

type Props = Pick<FollowListEmptyProps, 'name' | 'isDashboard'> & {
  state: FollowListState
  /** The rows to show, if these are not all that were loaded. */
  rows?: FollowListItem[]
  renderItem: (item: FollowListItem) => ReactElement
  header?: ReactElement | null
}

/** Followers or followed members, under their search box. */
export function FollowList({state, rows = state.list.rows, renderItem, header, ...empty}: Props) {
  const {list, typed, type, refresh} = state
  // Goes by the rows shown, not the rows loaded. If 14 followers were loaded and all have been
  // removed since, `rows` is empty, and a running fetch shows the shimmer instead of the empty
  // view.
  const isAwaitingRows = rows.length === 0 && list.isFetching

  // The search box stays while it holds text, even with no rows, or a search without results could
  // not be changed. It is hidden only when nothing is shown, awaited or typed.
  return (
    <Screen edges={['bottom']}>
      {(rows.length > 0 || isAwaitingRows || typed !== '') && (
        <FollowListSearch value={typed} onChangeText={type} />
      )}
      <ListView
        list={{...list, rows, status: isAwaitingRows ? 'loading' : list.status}}
        renderItem={renderItem}
        header={header}
        loading={<PeopleShimmer />}
        empty={<FollowListEmpty {...empty} state={state} />}
        onRefresh={refresh}
      />
    </Screen>
  )
}

function FollowListSearch(props: {value: string; onChangeText: (text: string) => void}) {
  return (
    <View
      paddingHorizontal={spacings.space16}
      marginTop={spacings.space12}
      marginBottom={spacings.space4}
    >
      <TextInput
        {...props}
        placeholder="Cari temanmu"
        returnKeyType="search"
        iconLeft={images.iconSearch}
        backgroundColor={colors.backgroundProduct}
        inputStyle={styles.input}
      />
    </View>
  )
}

const styles = StyleSheet.create({input: {paddingHorizontal: spacings.space4}})
