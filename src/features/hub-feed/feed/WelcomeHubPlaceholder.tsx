/*
 * Fills an empty feed with a greeting, a row of captioned pictures, a card that leads to the
 * profile editor and a banner of recommendations. It does not decide when it appears: Timeline
 * passes it as the list's empty element while the welcome cell is set, except under the profile
 * header of another member. It takes no props, and the name in the greeting comes from the profile
 * cell.
 */
import {StyleSheet} from 'react-native'

import {aProfileData} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {openHubRoute} from '@/shared/hub/hubRoutes'
import {RecommendationBanner} from '@/shared/hub/RecommendationBanner'
import {Button} from '@/ui/buttons/Button'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * Greeting uses the picture as the React key, so a picture may stand here only once. The entries
 * share the width of a single row equally, so each one added makes all captions narrower.
 */
const OFFERS: [picture: ImageKey, caption: string][] = [
  ['sharePosting', 'Membagikan Postingan'],
  ['giveComment', 'Memberikan Komentar'],
  ['giveReaction', 'Memberikan Reaksi'],
  ['shareFun', 'Membagikan Keseruan'],
  ['muchMore', 'Dan Masih Banyak Lagi'],
]

/** Shown in an empty feed to a member who is new to the hub. */
export function WelcomeHubPlaceholder() {
  // Only Greeting subscribes to the profile cell, so a change of the profile does not by itself
  // render this outer component again.
  return (
    <View size="normal" gap={spacings.space12} paddingHorizontal={spacings.space16}>
      <Greeting />
      <View style={styles.card}>
        <View row alignItems="center" gap={spacings.space12}>
          <Icon name="pobmonLevelUp" size={spacings.space86} />
          <View flex gap={spacings.space4}>
            <Text type="fs18fw700White">Lengkapi Profilmu yuk</Text>
            <Text type="fs14fw500DarkGrey">Presentasikan dirimu lebih detail</Text>
          </View>
        </View>
        <Button
          preset="button50blue"
          text="Ubah Profil"
          onPress={() => openHubRoute('EditProfileTimeline')}
        />
      </View>
      <RecommendationBanner />
    </View>
  )
}

function Greeting() {
  // Undefined while there is no profile; an empty name is treated the same way below.
  const name = useCellValue(aProfileData)?.member_name

  // The comma depends on the name too: with the name Sari the line reads "Hai, Sari", without one
  // just "Hai". The name is a Text nested in the line, so both parts are centred as one piece of
  // text.
  return (
    <View style={styles.card}>
      <View>
        <Text center type="fs18fw700White">
          {name ? 'Hai, ' : 'Hai'}
          {name ? <Text type="fs18fw700PrimaryPurple">{name}</Text> : null}
        </Text>
        <Text center type="fs20fw700White">
          Selamat datang di Rovado Zuv
        </Text>
      </View>
      <Text center type="fs14fw500DarkGrey">
        Rovado Zuv adalah platform social-commerce yang memudahkanmu untuk terhubung dengan banyak
        teman baru. Kamu bisa berinteraksi dengan:
      </Text>
      <View row marginHorizontal={spacings.spaceMin10}>
        {OFFERS.map(([picture, caption]) => (
          <View key={picture} flex alignItems="center" gap={spacings.space6}>
            <Icon name={picture} size={spacings.space50} />
            <Text center adjustsFontSizeToFit type="fs10fw700White" numberOfLines={2}>
              {caption}
            </Text>
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.backgroundProduct,
    gap: spacings.space12,
    padding: spacings.space16,
    borderRadius: radius.round12,
  },
})
