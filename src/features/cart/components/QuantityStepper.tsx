import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {TextInput} from '@/ui/input/TextInput'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import {fontType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  /** 0 while the member has emptied the field. */
  quantity: number
  /** The stock may have fallen below the quantity. Minus then goes straight down to the stock. */
  stock: number
  /** Keeps both buttons enabled. The parent must then refuse a quantity above the stock. */
  isAlwaysLive?: boolean
  /** Turns a typed whole number into an allowed quantity. */
  fitTyped: (typed: number) => number
  onChange: (quantity: number) => void
}

/** A minus and a plus button, with a field between them for typing a whole number. */
export function QuantityStepper({quantity, stock, isAlwaysLive, fitTyped, onChange}: Props) {
  function type(text: string) {
    if (text === '') onChange(0)
    else if (/^\d+$/.test(text)) onChange(fitTyped(Number(text)))
  }

  return (
    <View row alignItems="center">
      <ButtonMinusAndPlus
        type="minus"
        disabled={!isAlwaysLive && quantity <= 1}
        onPress={() => onChange(Math.max(1, Math.min(quantity - 1, stock)))}
      />
      <TextInput
        selectTextOnFocus
        aria-label="Kuantitas"
        inputMode="numeric"
        backgroundColor={colors.transparent}
        value={String(quantity)}
        onChangeText={type}
        onLeave={() => quantity === 0 && onChange(1)}
        style={styles.field}
        inputStyle={styles.number}
      />
      <ButtonMinusAndPlus
        type="plus"
        disabled={!isAlwaysLive && quantity >= stock}
        onPress={() => onChange(quantity + 1)}
      />
    </View>
  )
}

const BUTTONS = {
  minus: {label: 'Kurangi jumlah', icon: 'iconQtyMinus', disabledIcon: 'iconQtyMinusDisabled'},
  plus: {label: 'Tambah jumlah', icon: 'iconQtyPlus', disabledIcon: 'iconQtyPlusDisabled'},
} as const

type ButtonProps = {type: keyof typeof BUTTONS; disabled: boolean; onPress: () => void}

function ButtonMinusAndPlus({type, disabled, onPress}: ButtonProps) {
  const {label, icon, disabledIcon} = BUTTONS[type]

  return (
    <PressArea
      aria-label={label}
      disabled={disabled}
      hitSlop={spacings.space6}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name={disabled ? disabledIcon : icon} size={spacings.space27} />
    </PressArea>
  )
}

const styles = StyleSheet.create({
  button: {paddingVertical: spacings.space6},
  field: {width: spacings.space44, height: spacings.space36},
  number: {...fontType.fs16fw700White, paddingHorizontal: 0, textAlign: 'center'},
})
