/*
 * Holds the pieces that the member's and the store's withdrawal forms share, so that both look and
 * behave alike. They keep no state of their own: what they show and what a press does come from
 * the caller.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Button, type ButtonProps} from '@/ui/buttons/Button'
import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {AmountChoice} from './useAmount'

/**
 * Whether the box is ticked is read from the amount choice, and a press goes back to it. The same
 * object drives the amount input, so the two stay in step.
 */
export function WithdrawAllCheckbox({amount}: {amount: AmountChoice}) {
  return (
    <PressArea
      role="checkbox"
      aria-checked={amount.isAll}
      onPress={amount.toggleAll}
      style={styles.checkbox}
    >
      <Icon
        name={amount.isAll ? 'iconCheckboxChecked' : 'iconCheckboxUnchecked'}
        size={spacings.space24}
      />
      <Text type="fs16fw600White">Tarik Semua</Text>
    </PressArea>
  )
}

/**
 * A frame for notices; the gap applies between its direct children.
 */
export function DashedBox({children}: {children: ReactNode}) {
  return (
    <View size="normal" style={styles.dashed}>
      {children}
    </View>
  )
}

/** A form's button. Put it below the scrolling fields, so that it stays in view. */
export function ButtonBar(props: Pick<ButtonProps, 'text' | 'disabled' | 'loading' | 'onPress'>) {
  // The preset is not among the accepted props, so a caller cannot replace it through the spread.
  return (
    <View size="normal" paddingHorizontal={spacings.space16} paddingVertical={spacings.space12}>
      <Button preset="button48active" {...props} />
    </View>
  )
}

const styles = StyleSheet.create({
  checkbox: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: spacings.space8,
    minHeight: spacings.space40,
  },
  dashed: {
    gap: spacings.space8,
    paddingHorizontal: spacings.space12,
    paddingVertical: spacings.space12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.shades4,
    borderRadius: radius.round8,
  },
})
