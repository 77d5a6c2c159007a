import {useState, type ReactNode} from 'react'
import {Pressable, StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {Image, type ImageSource} from '../picture/Image'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import {View} from '../View'
import {usePressGuard} from './usePressGuard'

type Props = {
  size: number
  icon: ImageSource
  /** What a screen reader calls the main button. */
  label?: string
  /** The minimum height of the column of `FABItem`s. */
  childSize?: number
  /** The distance from the bottom, 12 by default. */
  customBottom?: number
  children?: ReactNode
}

/** A round button at the lower right of its parent, which unfolds a column of `FABItem`s. */
export function FAB({size, icon, label = 'Menu', childSize, customBottom, children}: Props) {
  const [isOpen, setOpen] = useState(false)

  return (
    <View width={size} bottom={customBottom || spacings.space12} style={styles.fab}>
      {/* The main button comes first, so that the Tab key goes from it to the items. */}
      <FABItem
        isParent
        size={size}
        icon={icon}
        label={label}
        isExpanded={isOpen}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen && <View style={[styles.items, {minHeight: childSize}]}>{children}</View>}
    </View>
  )
}

type ItemProps = {
  icon: ImageSource
  size: number
  label?: string
  onPress: () => void
  /** True for the main button, which unfolds the others. */
  isParent?: boolean
  isExpanded?: boolean
  styleContainer?: StyleProp<ViewStyle>
}

export function FABItem({
  icon,
  size,
  label,
  onPress,
  isParent,
  isExpanded,
  styleContainer,
}: ItemProps) {
  const counts = usePressGuard(label)

  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-expanded={isExpanded}
      onPress={event => counts(event) && onPress()}
      style={({pressed}) => [
        styleContainer,
        styles.round,
        !isParent && styles.backing,
        pressed && styles.pressed,
      ]}
    >
      <Image
        source={icon}
        style={{width: size, height: size, borderRadius: isParent ? size / 2 : 0}}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  fab: {
    position: 'absolute',
    right: spacings.space12,
    flexDirection: 'column-reverse',
    gap: spacings.space12,
    pointerEvents: 'box-none',
  },
  items: {alignItems: 'center', justifyContent: 'flex-end', gap: spacings.space12},
  round: {borderRadius: radius.round50, boxShadow: '0 2px 8px rgba(0,0,0,0.45)'},
  backing: {padding: spacings.space10, backgroundColor: colors.backgroundImage},
  pressed: {transform: [{scale: 0.92}]},
})
