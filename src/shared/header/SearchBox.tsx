import {StyleSheet} from 'react-native'

import {useDebounce} from '@/core/hooks/useDebounce'
import {openRoute, pushRoute} from '@/core/navigation/openRoute'
import {resetCell} from '@/core/state/cells'
import {aSearchVal} from '@/shared/search/searchCells'
import {Pressable} from '@/ui/buttons/Pressable'
import {TextInput} from '@/ui/input/TextInput'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

const OPEN_SEARCH_DELAY_MS = 100

export type SearchBoxProps = {
  value?: string
  onChangeText?: (text: string) => void
  onSubmit?: () => void
  /** Makes the box a button that opens the search screen. */
  disabled?: boolean
  /** Opens the hub's member search instead of the product search. */
  isTimeline?: boolean
}

export function SearchBox({value, onChangeText, onSubmit, disabled, isTimeline}: SearchBoxProps) {
  const opening = useDebounce()

  function openSearch() {
    if (isTimeline) return pushRoute('SearchProfileTimeline')
    resetCell(aSearchVal)
    opening.schedule(() => openRoute('SearchProduct'), OPEN_SEARCH_DELAY_MS)
  }

  const icon = <Icon name="iconSearch" size={spacings.space17p5} />
  const input = (
    <TextInput
      testID="headerSearchInputTI"
      aria-label={disabled ? undefined : 'Cari'}
      headerContainer
      removeBorder
      placeholder="Cari"
      returnKeyType="search"
      disabled={disabled}
      value={value ?? ''}
      onChangeText={onChangeText}
      onSubmitEditing={() => onSubmit?.()}
    />
  )

  return disabled ? (
    <Pressable flex testID="headerSearchTI" aria-label="Cari" onPress={openSearch}>
      <View aria-hidden>
        {input}
        <View style={styles.icon}>{icon}</View>
      </View>
    </Pressable>
  ) : (
    <View flex>
      {input}
      <Pressable
        testID="headerSearchTI"
        aria-label="Pencarian baru"
        onPress={openSearch}
        style={styles.icon}
      >
        {icon}
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: spacings.space36,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
