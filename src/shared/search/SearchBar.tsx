import type {Ref} from 'react'
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {TextInput, type TextInputHandle} from '@/ui/input/TextInput'
import {BackArrow} from '@/ui/navigation/BackArrow'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  /** The search field, which keeps its text itself. The parent empties it with `clear`. */
  box: Ref<TextInputHandle>
  placeholder: string
  onBack: () => void
  onChangeText: (text: string) => void
  onSubmit?: () => void
  /** The button that empties the field is drawn only when this is given. */
  onClear?: () => void
}

/** The top of a search screen. */
export function SearchBar({box, placeholder, onBack, onChangeText, onSubmit, onClear}: Props) {
  return (
    <View row style={styles.bar}>
      <BackArrow onPress={onBack} />
      <View flex>
        <TextInput
          ref={box}
          autoFocus
          headerContainer
          removeBorder
          placeholder={placeholder}
          returnKeyType="search"
          inputStyle={styles.input}
          onChangeText={onChangeText}
          onSubmitEditing={onSubmit}
        />
        <View style={[styles.side, styles.lens]}>
          <Icon name="iconSearch" size={spacings.space17p5} />
        </View>
        {onClear && <SearchClearButton onPress={onClear} />}
      </View>
    </View>
  )
}

function SearchClearButton({onPress}: {onPress: () => void}) {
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
