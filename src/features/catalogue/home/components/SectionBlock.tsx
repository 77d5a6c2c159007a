/*
 * Frames a home section: a heading with an optional line above the title, an optional "Lihat
 * semua" button, and the section's content below. The button exists only if `onSeeAll` is given,
 * so callers hide it by passing undefined.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {title: string; description?: string; onSeeAll?: () => void; children?: ReactNode}

/** The background and the heading that all home sections share. */
export function SectionBlock({title, description, onSeeAll, children}: Props) {
  // An empty description gives null rather than an empty string, since bare text may not stand
  // directly in a `View`. The button's label includes the title, so that a screen reader can tell
  // the buttons of several sections apart, and `hitSlop` enlarges the area that reacts to a press.
  return (
    <View testID="homeSectionTI" style={styles.block}>
      <View style={styles.heading}>
        <View flex>
          {description ? <Text type="fs14fw600White">{description}</Text> : null}
          <Text role="heading" type="fs16fw700White">
            {title}
          </Text>
        </View>
        {onSeeAll && (
          <Pressable
            aria-label={`Lihat semua ${title}`}
            hitSlop={spacings.space12}
            onPress={onSeeAll}
            style={styles.seeAll}
          >
            <Text type="fs14fw700DarkGrey">Lihat semua</Text>
            <Image
              source={images.iconChevronDown}
              tintColor={colors.darkGrey}
              style={styles.chevron}
            />
          </Pressable>
        )}
      </View>
      {children}
    </View>
  )
}

/**
 * The icon points down; a quarter turn to the left makes it point right.
 */
const styles = StyleSheet.create({
  block: {backgroundColor: colors.backgroundProduct},
  heading: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: spacings.space12,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space12,
  },
  seeAll: {flexDirection: 'row', alignItems: 'center', gap: spacings.space2},
  chevron: {width: spacings.space16, height: spacings.space16, transform: [{rotate: '-90deg'}]},
})
