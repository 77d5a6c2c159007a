/*
 * Lays out the editor screens: a scrolling column, the cards inside it, and a padded bar with the
 * main button. EditorColumn leaves the locking of its children to LockedFields, and EditorButton
 * only wraps WideButton in the bar, so the same wide button can also stand without it. The look of
 * a card is exported separately for rows that are cards themselves.
 */
import type {ComponentProps, ReactNode} from 'react'
import {ScrollView, StyleSheet, type ViewStyle} from 'react-native'

import {Button, type ButtonProps} from '@/ui/buttons/Button'
import {LockedFields} from '@/ui/form/LockedFields'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type ColumnProps = ComponentProps<typeof ScrollView> & {isSaving?: boolean}

/** The scrolling part of an editor screen. While `isSaving`, it can't be edited. */
export function EditorColumn({isSaving = false, children, ...props}: ColumnProps) {
  // `props` are spread after the defaults, so a caller that passes its own `contentContainerStyle`
  // replaces the padding and `flexGrow` given here instead of adding to them.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      {...props}
    >
      <LockedFields when={isSaving} style={styles.column}>
        {children}
      </LockedFields>
    </ScrollView>
  )
}

export function EditorCard({title, children}: {title: string; children: ReactNode}) {
  return (
    <View style={styles.card}>
      <Text role="heading" type="fs16fw700White">
        {title}
      </Text>
      {children}
    </View>
  )
}

/** The main button of an editor screen. Put it below `EditorColumn`, so that it stays in view. */
export function EditorButton(props: ButtonProps) {
  return (
    <View style={styles.bar}>
      <WideButton {...props} />
    </View>
  )
}

export function WideButton(props: ButtonProps) {
  // `preset`, `style` and `textStyle` stand after the spread, so a caller can't override them.
  return (
    <Button
      {...props}
      preset="button48activeBig"
      style={props.disabled && styles.grey}
      textStyle={props.disabled && styles.dim}
    />
  )
}

export const CARD_LOOK: ViewStyle = {
  borderRadius: radius.round10,
  backgroundColor: colors.backgroundCard,
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, padding: spacings.space16},
  column: {flexGrow: 1, gap: spacings.space12},
  card: {...CARD_LOOK, gap: spacings.space10, padding: spacings.space12},
  bar: {
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space12,
    backgroundColor: colors.backgroundProduct,
  },
  grey: {backgroundColor: colors.textField},
  dim: {color: colors.darkGrey},
})
