import {useEffect, useRef} from 'react'
import {StyleSheet} from 'react-native'

import {goBack, replaceRoute} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {aSearchVal} from '@/shared/search/searchCells'
import {PressArea} from '@/ui/buttons/PressArea'
import {TextInput, type TextInputHandle} from '@/ui/input/TextInput'
import {BackArrow} from '@/ui/navigation/BackArrow'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {clearSearch, searchAfterPause} from './searchState'

/** The back arrow and the box. The box keeps what was typed when a hit or a past search is tapped. */
export function SearchField() {
  const box = useRef<TextInputHandle>(null)
  const text = useCellValue(aSearchVal)

  // Not only the cross empties the search: so does a header that leads back to this screen.
  useEffect(() => {
    if (!text) box.current?.clear()
  }, [text])

  function startOver() {
    clearSearch()
    box.current?.focus()
  }

  return (
    <View row size="plain" style={styles.bar}>
      <BackArrow onPress={goBack} />
      <View flex size="plain">
        <TextInput
          ref={box}
          autoFocus
          headerContainer
          removeBorder
          placeholder="Cari Toko atau Brand"
          returnKeyType="search"
          inputStyle={styles.input}
          onChangeText={searchAfterPause}
          onSubmitEditing={() => replaceRoute('ListSearchProduct', {searchQuery: text})}
        />
        <View size="plain" style={[styles.side, styles.lens]}>
          <Icon name="iconSearch" size={spacings.space17p5} />
        </View>
        {text ? <SearchBoxClearButton onPress={startOver} /> : null}
      </View>
    </View>
  )
}

function SearchBoxClearButton({onPress}: {onPress: () => void}) {
  return (
    <PressArea
      aria-label="Hapus pencarian"
      hitSlop={spacings.space6}
      onPress={onPress}
      style={[styles.side, styles.cross]}
    >
      <Icon name="iconGradientCross" size={spacings.space18} />
    </PressArea>
  )
}

const styles = StyleSheet.create({
  bar: {minHeight: spacings.space56, alignItems: 'center', paddingHorizontal: spacings.space16},
  input: {paddingRight: spacings.space36},
  side: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: spacings.space36,
    alignItems: 'center',
    justifyContent: 'center',
  },
  lens: {left: 0, pointerEvents: 'none'},
  cross: {right: 0},
})
