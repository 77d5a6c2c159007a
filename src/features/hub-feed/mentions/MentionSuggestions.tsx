/*
 * Searches members by the name being typed and lists them for selection. The keyword passes
 * through three components: the outer one mounts the search while there is a keyword, the middle
 * one delays it, and the inner one loads and draws the pages of results. Closing the list clears
 * only the delayed search, not the caller's keyword.
 */
import {useEffect, useState} from 'react'
import {RefreshControl, ScrollView, StyleSheet, type NativeScrollEvent} from 'react-native'

import {useBackBehave} from '@/core/hooks/useBackBehave'
import {useDebounce} from '@/core/hooks/useDebounce'
import {usePagedList} from '@/core/query/usePagedList'
import {useRowsInView} from '@/core/query/useRowsInView'
import {fetchSearchProfile} from '@/shared/hub/search/memberSearchState'
import {ProfileSearchItem} from '@/shared/hub/search/ProfileSearchItem'
import {keepFocus} from '@/ui/browserManners'
import {Spinner} from '@/ui/feedback/Spinner'
import {Revealed} from '@/ui/form/RevealingScroll'
import {NextPageFailure} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'

import type {MentionedMember} from './markup'

const SEARCH_DELAY_MS = 500

type Props = {
  /** What is typed after the "@"; absent while the caret is elsewhere. */
  keyword?: string
  /**
   * The `name` passed on is the member's username.
   */
  onSelect: (member: MentionedMember) => void
  /** Uses the background colour of a field instead of the page's. */
  isReverseBackground?: boolean
  maxHeight?: number
}

/** The members who could be meant by what is typed after an "@". */
export function MentionSuggestions(props: Props) {
  // Unmounting forgets the search, so that the next "@" doesn't start with old results.
  return props.keyword ? <DelayedSearch {...props} /> : null
}

function DelayedSearch({keyword = '', ...props}: Props) {
  // Starts empty, so the first letters wait for the delay too. While more is typed, the list keeps
  // showing the previous search until the new one takes over. After a close, the next change of
  // the keyword opens the list again.
  const [search, setSearch] = useState('')
  const typing = useDebounce()
  useEffect(() => typing.schedule(() => setSearch(keyword), SEARCH_DELAY_MS), [typing, keyword])

  return search ? <FoundMembers {...props} search={search} onClose={() => setSearch('')} /> : null
}

function FoundMembers({
  search,
  onSelect,
  onClose,
  isReverseBackground,
  maxHeight = spacings.space300,
}: Props & {search: string; onClose: () => void}) {
  const all = usePagedList(fetchSearchProfile({search, isUsername: true}))
  // Members without a username are left out, because a mention is written with it. The message for
  // no results therefore also appears when all loaded members lack one.
  const found = useRowsInView(
    all,
    all.rows.filter(member => member.member_username),
  )
  const backgroundColor = isReverseBackground ? colors.backgroundInput : colors.background

  // Going back closes the suggestions and leaves the typed text as it is.
  useBackBehave(() => {
    onClose()
    return true
  })

  return (
    <Revealed testID="mentionSuggestionsTI" {...keepFocus}>
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="always"
        scrollEventThrottle={100}
        onScroll={({nativeEvent}) => isNearEnd(nativeEvent) && found.fetchNextPage()}
        refreshControl={<RefreshControl refreshing={found.isRefreshing} onRefresh={found.reload} />}
        style={[styles.list, {backgroundColor, maxHeight}]}
      >
        {found.rows.map(member => (
          <ProfileSearchItem
            key={member.member_id}
            item={member}
            onSelect={() => onSelect({id: member.member_id, name: member.member_username ?? ''})}
          />
        ))}
        {found.status === 'loading' && <Spinner size="small" />}
        {found.status === 'failed' && <NextPageFailure onRetry={found.reload} />}
        {found.status === 'ready' && found.rows.length === 0 && (
          <Text center type="fs16fw700White" paddingVertical={spacings.space24}>
            User tidak ditemukan
          </Text>
        )}
      </ScrollView>
    </Revealed>
  )
}

/**
 * True once less than half a visible height remains below the view. With content of 1000 and a
 * view of 300, that is from an offset just above 550. Content shorter than one and a half views
 * meets it at any offset from 0.
 */
const isNearEnd = ({contentOffset, contentSize, layoutMeasurement}: NativeScrollEvent) =>
  contentSize.height - contentOffset.y < layoutMeasurement.height * 1.5

/**
 * A `ScrollView` grows to fill its parent by default. Without growth, a short list is only as high
 * as its rows, up to `maxHeight`.
 */
const styles = StyleSheet.create({list: {flexGrow: 0, borderRadius: radius.round10}})
