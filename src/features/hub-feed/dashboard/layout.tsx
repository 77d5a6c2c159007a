/*
 * Holds the measurements and building blocks that the dashboard's sections share. `SectionPage`
 * scrolls, `Section` puts a heading and an optional link above its content, and `TwoColumns` wraps
 * cards into rows. The column width is derived from the same margin and gap that these components
 * use, so the three must change together.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet, type ScrollViewProps} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {display, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export const PAGE_MARGIN = spacings.space16
export const COLUMN_GAP = spacings.space12
/**
 * Rounded down so that two cards and the gap fit in a row. With a screen of 375, a margin of 16
 * and a gap of 12, this is 165.5, so 165: the row takes 342 of 343. Rounded up to 166 it would
 * take 344, and the second card would wrap.
 */
export const COLUMN_WIDTH = Math.floor((display.screenWidth - 2 * PAGE_MARGIN - COLUMN_GAP) / 2)

/**
 * The props come last, so a caller can override the defaults. A `contentContainerStyle` of its own
 * replaces the page's gap and padding altogether.
 */
export const SectionPage = (props: ScrollViewProps) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page} {...props} />
)

type SectionProps = {title: string; onSeeAll?: () => void; children: ReactNode}

/**
 * The link appears only with `onSeeAll`. Its label includes the title, so that a screen reader can
 * tell the links of several sections apart. The wrapping arrow function keeps the press event from
 * reaching `onSeeAll`.
 */
export function Section({title, onSeeAll, children}: SectionProps) {
  return (
    <View gap={spacings.space12}>
      <View style={styles.line}>
        <Text wrap role="heading" type="fs18fw700White">
          {title}
        </Text>
        {onSeeAll && (
          <Pressable
            aria-label={`Lihat semua ${title}`}
            hitSlop={spacings.space12}
            onPress={() => onSeeAll()}
            style={styles.line}
          >
            <Text type="fs14fw600White">Lihat semua</Text>
            <Icon name="iconArrowRightWhite" size={spacings.space14} />
          </Pressable>
        )}
      </View>
      {children}
    </View>
  )
}

/** Cards of `COLUMN_WIDTH`, two in a row. Not for long lists, since all are drawn at once. */
export const TwoColumns = ({children}: {children: ReactNode}) => (
  <View row wrap gap={COLUMN_GAP}>
    {children}
  </View>
)

const styles = StyleSheet.create({
  page: {gap: spacings.space24, padding: PAGE_MARGIN, paddingBottom: spacings.space60},
  line: {flexDirection: 'row', alignItems: 'center', gap: spacings.space4},
})
