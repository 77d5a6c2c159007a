/*
 * Draws the top of a store's page from its profile: the cover, a banner if the store is inactive,
 * the avatar and name, a row of figures and the delivery time. It holds no state, and leaves it to
 * the rules which figures there are and what counts as inactive. The profile block overlaps the
 * cover and has to come after it, so that it is drawn on top.
 */
import {StyleSheet} from 'react-native'

import {StoreAvatar} from '@/shared/store/StoreAvatar'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {figuresOf, isInactive} from './rules'
import type {StoreProfile} from './storeProfileApi'

/** The store's cover, name and figures, such as its rating. */
export function StorePageHeader({store}: {store: StoreProfile}) {
  // Without a picture the cover keeps its height and background, so nothing below it moves. Labels
  // serve as keys and so must differ between figures; `accessible` lets a screen reader take a
  // value and its label as one. A missing or empty `service_time` reads "± 0".
  return (
    <View>
      <View style={styles.cover}>
        {store.store_cover ? <Image source={{uri: store.store_cover}} resizeMode="cover" /> : null}
        {isInactive(store) && (
          <View row style={styles.warning}>
            <Icon name="iconInfo" size={spacings.space16} color={colors.yellowStatus} />
            <Text type="fs14fw700YellowStatus">Toko sedang tidak aktif.</Text>
          </View>
        )}
      </View>

      <View style={styles.profile}>
        <View alignItems="center" gap={spacings.space4}>
          <StoreAvatar isReview={false} photo={store.store_photo} ownerCode={store.member_code} />
          <Text center role="heading" type="fs20fw700White">
            {store.store_name}
          </Text>
        </View>
        <View row>
          {figuresOf(store).map(({label, value}) => (
            <View key={label} flex accessible alignItems="center">
              <Text numberOfLines={1} type="fs18fw700White">
                {value}
              </Text>
              <Text type="fs14fw500DarkGrey">{label}</Text>
            </View>
          ))}
        </View>
        <View row style={styles.deliveryTime}>
          <Icon name="iconClock" size={spacings.space16} color={colors.primary} />
          <Text type="fs14fw600White" style={styles.shrinks}>
            {`Rata-rata waktu pengiriman: ± ${store.service_time || 0}`}
          </Text>
        </View>
      </View>
    </View>
  )
}

/**
 * The banner is positioned absolutely, so it takes no room from the cover. `shrinks` lets a long
 * delivery time wrap beside its icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  cover: {height: spacings.space120, backgroundColor: colors.backgroundImage},
  warning: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    gap: spacings.space8,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space8,
    backgroundColor: colors.yellow,
  },
  profile: {
    marginTop: -spacings.space32,
    gap: spacings.space12,
    paddingHorizontal: spacings.space16,
    paddingBottom: spacings.space16,
  },
  deliveryTime: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space8,
    padding: spacings.space8,
    borderRadius: radius.round20,
    backgroundColor: colors.backgroundImage,
  },
  shrinks: {flexShrink: 1},
})
