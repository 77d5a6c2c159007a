/*
 * Lays out a card with a title row above its children. The gap under it is a sibling of the card,
 * so it lies outside the card's background, and stacked sections need no spacing of their own.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Text, type TextProps} from '../Text'
import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'
import {View} from '../View'

type Props = {
  title: string
  titleType?: TextProps['type']
  /**
   * Follows the title in the same row, as a `MenuLink` does.
   */
  titleRight?: ReactNode
  children?: ReactNode
}

/** A titled card of menu rows or tiles, with the gap to the next section under it. */
export function MenuSection({title, titleType = 'fs14fw700White', titleRight, children}: Props) {
  return (
    <>
      <View style={styles.card}>
        <View row alignItems="center" gap={spacings.space8}>
          <Text wrap role="heading" type={titleType}>
            {title}
          </Text>
          {titleRight}
        </View>
        <View size="small" />
        {children}
      </View>
      <View size="normal" />
    </>
  )
}

const styles = StyleSheet.create({
  card: {padding: spacings.space12, backgroundColor: colors.backgroundProduct},
})
