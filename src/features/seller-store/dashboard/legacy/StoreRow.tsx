/*
 * Shows who the store is and lets the seller pass its link on, by copying the full address or by
 * sharing a short one. Name and rating come in separately from the store's record, so they can
 * still show when that record is missing. Both link actions build the address in the same way, and
 * neither has one to offer without the record.
 */
import {useState} from 'react'
import {ActivityIndicator, StyleSheet} from 'react-native'

import {copy} from '@/core/copy'
import {shareShortLink} from '@/core/share'
import {ReviewStar} from '@/shared/product/ReviewStar'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {fullStarsOf} from '../rules'
import type {storeDashboardDetail} from '../storeDashboardApi'
import {StoreAvatarFrame} from './StoreAvatarFrame'

type StoreProps = {store?: storeDashboardDetail}

/**
 * Joins the two parts as they are. No slash is added, so the base has to end with one.
 */
const linkOf = (store: storeDashboardDetail) => store.member_store_base_url + store.member_store_url

/** The store's picture, name and stars, with its public link to copy or share. */
export function StoreRow({name, store, rating}: StoreProps & {name: string; rating?: number}) {
  // An empty photo address counts as none and gives the default picture.
  const photo = store?.member_store_photo

  // Stars are left out only when the rating is undefined. A rating of 0 is shown, as a row without
  // full stars. The copy button stays in place without a record, with an empty text, and then
  // hands undefined to `copy`.
  return (
    <View row alignItems="center" gap={spacings.space10}>
      <StoreAvatarFrame storePhoto={photo ? {uri: photo} : images.illustrationDefaultAvatar} />
      <View flex gap={spacings.space6}>
        <Text type="fs20fw700White" numberOfLines={2}>
          {name}
        </Text>
        {rating !== undefined && (
          <ReviewStar rating={fullStarsOf(rating)} size={spacings.space20} />
        )}
        <Pressable
          aria-label="Salin link toko"
          onPress={() => copy(store && linkOf(store), 'Link tersalin')}
          style={styles.pill}
        >
          <Icon name="iconLink" size={spacings.space14} />
          <Text wrap adjustsFontSizeToFit type="fs12fw600White" numberOfLines={1}>
            {store?.member_store_url ? `nuvexa/${store.member_store_url}` : ''}
          </Text>
        </Pressable>
      </View>
      <ShareEntry store={store} />
    </View>
  )
}

/**
 * Keeps its busy state to itself, so sharing does not render the rest of the row again.
 */
function ShareEntry({store}: StoreProps) {
  const [isSharing, setSharing] = useState(false)

  async function shareLink() {
    // After a failed load there is no record, and a press does nothing. This comes before the busy
    // state, which would otherwise never be cleared.
    if (!store) return
    setSharing(true)
    await shareShortLink(store.member_store_url, linkOf(store))
    // Also reached when no short link could be made, so the button becomes usable again.
    setSharing(false)
  }

  // Disabled while busy, so a second press cannot request another link. The fixed label keeps the
  // button's name while the indicator replaces its text.
  return (
    <Pressable
      aria-label="Share"
      aria-busy={isSharing}
      disabled={isSharing}
      onPress={shareLink}
      style={styles.share}
    >
      {isSharing ? (
        <ActivityIndicator color={colors.white} />
      ) : (
        <>
          <Icon name="iconShare" size={spacings.space22} />
          <Text type="fs14fw500White">Share</Text>
        </>
      )}
    </Pressable>
  )
}

/**
 * The minimum width keeps the button from shrinking to the indicator's size while sharing runs.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space6,
    minHeight: spacings.space28,
    paddingHorizontal: spacings.space10,
    borderRadius: radius.round20,
    backgroundColor: colors.backgroundImage,
  },
  share: {minWidth: spacings.space40, alignItems: 'center', gap: spacings.space4},
})
