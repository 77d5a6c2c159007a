import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Pressable} from '../buttons/Pressable'
import {CountBadge, labelWithCount} from '../feedback/CountBadge'
import {Image, type ImageSource} from '../picture/Image'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {display, radius, spacings} from '../theme/metrics'

type Props = {
  title: string
  icon?: ImageSource
  /** Drawn in place of the icon. */
  iconCustom?: ReactNode
  onPress: () => void
  counter?: number | string
}

/** A menu button with an unread counter. Three fit in a row of a `MenuSection`, with gaps of 8. */
export function MenuTile({title, icon, iconCustom, onPress, counter}: Props) {
  const count = Number(counter ?? 0)

  return (
    <Pressable
      aria-label={labelWithCount(title, count)}
      onPress={() => onPress()}
      style={styles.tile}
    >
      {iconCustom || <Image source={icon} style={styles.icon} />}
      <Text center type="fs14fw400White">
        {title}
      </Text>
      <CountBadge count={count} max={99} size={spacings.space22} style={styles.badge} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tile: {
    width: display.screenWidth / 3 - spacings.space14,
    alignItems: 'center',
    gap: spacings.space8,
    paddingHorizontal: spacings.space6,
    paddingTop: spacings.space18,
    paddingBottom: spacings.space14,
    borderRadius: radius.round12,
    backgroundColor: colors.backgroundImage,
  },
  icon: {width: spacings.space22, height: spacings.space22},
  // Over the icon's corner, whatever the tile's width.
  badge: {top: spacings.space7, left: '50%', marginLeft: spacings.space6},
})
