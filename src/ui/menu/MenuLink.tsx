import {StyleSheet} from 'react-native'

import {Pressable} from '../buttons/Pressable'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'
import {View} from '../View'

type Props = {
  text: string
  /** Added to the text for screen readers: "Lihat Semua" alone would not say what it opens. */
  of?: string
  onPress: () => void
}

/** Grey words with a chevron, such as the "Lihat Semua" beside the title of a `MenuSection`. */
export function MenuLink({text, of, onPress}: Props) {
  return (
    <Pressable
      aria-label={of && `${text} ${of}`}
      hitSlop={spacings.space12}
      onPress={() => onPress()}
      style={styles.link}
    >
      <Text type="fs14fw500DarkGrey">{text}</Text>
      <View style={styles.pointingRight}>
        <Icon name="iconChevronDown" size={spacings.space18} color={colors.darkGrey} />
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  link: {flexDirection: 'row', alignItems: 'center', gap: spacings.space2},
  pointingRight: {transform: [{rotate: '-90deg'}]},
})
