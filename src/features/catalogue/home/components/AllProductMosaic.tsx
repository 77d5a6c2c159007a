/*
 * Lays out up to five tiles in two rows of two columns each. The first row holds tile 0 beside
 * tiles 1 and 2, and the second holds tile 3 beside tile 4. Each tile draws its picture behind its
 * name and a button that hands the link to `openOutsideLink`.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {SectionTile} from '../../api/types'
import {openOutsideLink} from '../../openBanner'

/**
 * Used between rows, columns and stacked tiles alike, so that the spaces of the mosaic match.
 */
const GAP = spacings.space7

/** Up to five tiles, whose links open outside the app. A missing tile leaves its place empty. */
export function AllProductMosaic({tiles}: {tiles?: SectionTile[] | null}) {
  // Catches null and undefined only. An empty array passes and gives four empty columns without
  // the message.
  if (!tiles) {
    return (
      <Text center type="fs14fw600DarkGrey" verticalSpace="xl">
        Tidak ada produk ditemukan
      </Text>
    )
  }

  // `to` is exclusive, as in `slice`. With four tiles, `column(4, 5)` has nothing to draw, but its
  // flexible view still takes half of the row, so tile 3 keeps its width.
  const column = (from: number, to: number) => (
    <View flex gap={GAP}>
      {tiles.slice(from, to).map((tile, index) => (
        <AllProductTile key={index} tile={tile} />
      ))}
    </View>
  )

  return (
    <View style={styles.mosaic}>
      <View row gap={GAP}>
        {column(0, 1)}
        {column(1, 3)}
      </View>
      <View row gap={GAP}>
        {column(3, 4)}
        {column(4, 5)}
      </View>
    </View>
  )
}

function AllProductTile({tile}: {tile: SectionTile}) {
  // This exact text in place of a link marks a tile that can't be visited yet: the button is
  // disabled and greyed, and the badge appears.
  const isComing = tile.product_link_app === 'comingsoon'

  // The height depends on the product's id, not on the tile's place: the product with id '1' gets
  // the large style wherever it stands.
  return (
    <View style={[styles.tile, tile.product_id === '1' && styles.large]}>
      <Image
        source={{uri: tile.product_image_app ?? ''}}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <Text numberOfLines={1} type="fs18fw700White">
        {tile.product_name}
      </Text>
      <Pressable
        aria-label={`Visit ${tile.product_name}`}
        disabled={isComing}
        onPress={() => void openOutsideLink(tile.product_link_app)}
        style={styles.visit}
      >
        <Text type={isComing ? 'fs14fw700DarkGrey' : 'fs14fw700White'}>Visit</Text>
      </Pressable>
      {isComing && <Image testID="soonBadgeTI" source={images.iconSoon} style={styles.soon} />}
    </View>
  )
}

/**
 * `overflow: 'hidden'` on a tile clips its picture, which fills the whole tile, to the rounded
 * corners. The badge is positioned from the tile's top left corner, so it doesn't move the name or
 * the button.
 */
const styles = StyleSheet.create({
  mosaic: {gap: GAP, paddingHorizontal: spacings.space16, paddingBottom: spacings.space16},
  tile: {
    minHeight: spacings.space88,
    gap: spacings.space6,
    paddingHorizontal: spacings.space12,
    paddingVertical: spacings.space10,
    borderRadius: radius.round12,
    overflow: 'hidden',
    backgroundColor: colors.backgroundImage,
  },
  large: {minHeight: spacings.space183},
  visit: {
    width: spacings.space70,
    height: spacings.space35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round8,
    backgroundColor: colors.marketplaceHeader,
  },
  soon: {
    position: 'absolute',
    top: spacings.space32,
    left: spacings.space60,
    width: spacings.space32,
    height: spacings.space14,
    borderRadius: radius.round8,
  },
})
