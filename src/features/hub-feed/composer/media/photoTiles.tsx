/*
 * Draws the square tiles of the photo card: one for each photo in the draft, and one that adds
 * more. A press on a photo hands it to `onShow`, while a press on the strip over its lower part
 * removes it from the draft. The tiles keep no state of their own and are drawn again from the
 * draft.
 */
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {images} from '@/ui/theme/images'
import {display, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {removePhoto} from '../state/mediaChoices'
import {MOST_PHOTOS, photosOf, type FormMedia} from '../state/rules'
import {useDraft, useComposer} from '../useDraft'

/**
 * On a screen 420 wide, a tile is 100 by 100.
 */
const TILE_SIDE = display.screenWidth / 4.2

export function ThumbnailPhotoPost({onShow}: {onShow: (photo: FormMedia) => void}) {
  const {postId} = useComposer()
  const photos = photosOf(useDraft(({media}) => media))

  // The index in the key keeps two tiles with the same URL apart. `removePhoto` compares by
  // identity, so it must get the very object that the draft holds.
  return photos.map((photo, index) => (
    <View key={`${index}-${photo.url}`} style={styles.tile}>
      <PressArea flex aria-label={`Lihat foto ${index + 1}`} onPress={() => onShow(photo)}>
        <Image source={{uri: photo.url}} resizeMode="cover" />
      </PressArea>
      <PressArea
        aria-label={`Hapus foto ${index + 1}`}
        onPress={() => removePhoto(postId, photo)}
        style={styles.strip}
      >
        <Image source={images.uploadOverlay} resizeMode="cover" style={styles.shade} />
        <Icon name="iconTrash" size={spacings.space20} />
      </PressArea>
    </View>
  ))
}

export function UploadOneMb({onPress}: {onPress: () => void}) {
  if (useDraft(({media}) => media.length >= MOST_PHOTOS)) return null

  return (
    <PressArea aria-label="Tambah foto" onPress={onPress} style={styles.tile}>
      <Image source={images.uploadOneMb} resizeMode="contain" />
    </PressArea>
  )
}

/**
 * The strip covers the lowest 40% of a tile, so 40 of 100, and `overflow` clips it to the rounded
 * corners. The shade comes before the icon in the strip and so lies beneath it.
 */
const styles = StyleSheet.create({
  tile: {width: TILE_SIDE, height: TILE_SIDE, borderRadius: radius.round10, overflow: 'hidden'},
  strip: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: '40%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  shade: {position: 'absolute', width: '100%', height: '100%'},
})
