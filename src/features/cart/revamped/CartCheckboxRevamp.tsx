import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'

/** Also the indent of the note and the quantity below a product. */
export const CHECKBOX_WIDTH = spacings.space48

type Props = {
  label: string
  checked: boolean
  onChange: (checked: boolean) => void
  /** Shown beside the box. A press on it ticks the box too. */
  children?: ReactNode
}

export function CartCheckboxRevamp({label, checked, onChange, children}: Props) {
  return (
    <PressArea
      role="checkbox"
      aria-label={label}
      aria-checked={checked}
      onPress={() => onChange(!checked)}
      style={styles.area}
    >
      <Icon
        name={checked ? 'iconCheckboxChecked' : 'iconCheckboxUnchecked'}
        size={spacings.space22}
      />
      {children}
    </PressArea>
  )
}

const styles = StyleSheet.create({
  area: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    minWidth: CHECKBOX_WIDTH,
    minHeight: spacings.space44,
    paddingLeft: spacings.space16,
  },
})
