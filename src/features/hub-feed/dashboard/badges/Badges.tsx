/*
 * Lays out the badges page as a featured band followed by one block for each sample section, top
 * to bottom in the order of the list. A section's optional flags decide which extras it gets, and
 * its badges are drawn by `BadgeCard`. Nothing here loads data or keeps state.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {BadgeCard} from './BadgeCard'
import {BADGE_SECTIONS, type BadgeSection} from './samples'

/**
 * Sets how many copies of the same icon fill the featured row; they are not linked to entries in
 * `BADGE_SECTIONS`.
 */
const FEATURED_COUNT = 5

/** Shows sample badges. The server has none, so the buttons do nothing. */
export const Badges = () => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
    <FeaturedBadges />
    {BADGE_SECTIONS.map(section => (
      <Section key={section.title} {...section} />
    ))}
  </ScrollView>
)

/**
 * `Array.from` with only a length makes empty slots to map over. The index can be the key because
 * the icons are identical and never move.
 */
const FeaturedBadges = () => (
  <View>
    <View row style={styles.band}>
      <Icon name="iconBadgesPrimary" size={spacings.space20} />
      <Text role="heading" type="fs16fw700White">
        Badges Unggulan
      </Text>
    </View>
    <View backgroundColor={colors.backgroundCardLight} style={styles.block}>
      <View row justifyContent="space-between">
        {Array.from({length: FEATURED_COUNT}, (_, index) => (
          <Icon key={index} name="iconBadgePobbo" size={spacings.space50} />
        ))}
      </View>
      <Button text="Atur Badges" />
    </View>
  </View>
)

/**
 * `hasMore` controls two things together: the separator under the block and the "Lihat
 * Selengkapnya" row beneath it. Badges are keyed by name, so a name may appear once per section;
 * the same name in another section is fine, as keys only have to differ among siblings.
 */
const Section = ({title, subtitle, badges, offersClaimAll, hasMore}: BadgeSection) => (
  <View backgroundColor={colors.backgroundProduct}>
    <View separatorlightGrey={hasMore} style={styles.block}>
      <View>
        <Text role="heading" type="fs18fw700White">
          {title}
        </Text>
        <Text type="fs14fw700DarkGrey">{subtitle}</Text>
      </View>
      {offersClaimAll && <Button disabled text="Klaim Semua" />}
      {badges.map(badge => (
        <BadgeCard key={badge.name} badge={badge} />
      ))}
    </View>
    {hasMore && (
      <Pressable>
        <Text center type="fs14fw700DarkGrey" paddingVertical={spacings.space20}>
          Lihat Selengkapnya
        </Text>
      </Pressable>
    )}
  </View>
)

/**
 * `page.gap` separates the featured band from the sections and the sections from each other, so
 * neither needs outer margins.
 */
const styles = StyleSheet.create({
  page: {gap: spacings.space16, paddingTop: spacings.space16, paddingBottom: spacings.space48},
  band: {
    alignItems: 'center',
    gap: spacings.space8,
    paddingVertical: spacings.space12,
    paddingHorizontal: spacings.space20,
    backgroundColor: colors.backgroundProduct,
  },
  block: {gap: spacings.space16, padding: spacings.space20},
})
