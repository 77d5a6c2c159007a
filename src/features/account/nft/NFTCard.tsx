/*
 * Draws one NFT as a card: a square banner with a type mark over its corner, then the name, price,
 * collection and category. The item may lack fields, and the banner, the type icon and the price
 * each have a fallback.
 */
import {StyleSheet} from 'react-native'

import {DEFAULT_BANNER_IMAGE} from '@/core/api/endpoints'
import {CORE_ASSETS} from '@/core/environment'
import {Avatar} from '@/ui/picture/Avatar'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {display, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {NFTDummy} from '../sampleRecords'

/**
 * Two cards have to fit beside each other in the grid of `NFTAssetGrid`. Going by the spacing
 * names, the cards give up 2 × 23 = 46, and the grid needs 15 on each side plus a gap of 15, so
 * 45. A wider card would wrap, leaving one to a row.
 */
const WIDTH = display.halfScreenWidth - spacings.space23

/**
 * The fallbacks differ in what they catch. The banner's applies only to null or undefined, the
 * type icon's to an empty string as well, and a missing price reads "0 NXA".
 */
export function NFTCard({item}: {item: Partial<(typeof NFTDummy)[number]>}) {
  return (
    <View testID="nftCardTI" style={styles.card}>
      <Image
        source={{uri: item.banner ?? CORE_ASSETS + DEFAULT_BANNER_IMAGE}}
        resizeMode="cover"
        style={styles.banner}
      />
      <View style={styles.typeMark}>
        <Image
          source={item.type_icon ? {uri: item.type_icon} : images.iconCameraFill}
          style={styles.typeIcon}
        />
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={1} type="fs14fw700White">
          {item.name}
        </Text>
        <View row style={styles.line}>
          <Icon name="iconNuToken" size={spacings.space18} />
          <Text wrap type="fs14fw600White">{`${item.price || 0} NXA`}</Text>
        </View>
        <Text numberOfLines={1} type="fs14fw500DarkGrey">
          {item.collection_name}
        </Text>
        <View row style={styles.line}>
          <Avatar image={{uri: item.category_image}} height={spacings.space18} />
          <Text wrap numberOfLines={1} type="fs12fw500White">
            {item.category_name}
          </Text>
          <Image source={{uri: item.category_badge}} style={styles.badge} />
        </View>
      </View>
    </View>
  )
}

/**
 * `overflow: 'hidden'` cuts the square banner to the card's round corners. The type mark is
 * positioned absolutely, so it takes no room and the facts begin right under the banner.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    overflow: 'hidden',
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundProduct,
  },
  banner: {width: WIDTH, height: WIDTH},
  typeMark: {
    position: 'absolute',
    top: spacings.space10,
    left: spacings.space10,
    padding: spacings.space2p5,
    borderRadius: radius.round13,
    backgroundColor: colors.blueMarket,
  },
  typeIcon: {width: spacings.space20, height: spacings.space20, borderRadius: radius.round10},
  facts: {gap: spacings.space6, padding: spacings.space10},
  line: {alignItems: 'center', gap: spacings.space6},
  badge: {width: spacings.space18, height: spacings.space18, borderRadius: radius.round10},
})
