/*
 * Draws the form's pictures, then one button that adds another, then plain frames for the places
 * still free. It keeps no state of its own: adding and removing both go through `form.setValues`,
 * and the new values decide what is drawn next. Removing uses `withoutImage`, which also notes the
 * names of pictures whose file is a string, so that a save can report them.
 */
import {StyleSheet} from 'react-native'

import {pictureUri} from '@/core/format/files'
import type {PickedFile} from '@/platform/mediaPicker/contract'
import {pickPicture} from '@/shared/profileForm/pickPicture'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {SLOT_SIZE, SlotPicture} from '../parts/SlotPicture'
import {MAX_IMAGES, withoutImage} from './rules'
import type {VariationForm} from './useVariationForm'

/** Three slots that fill from the left. */
export function VariationImagePicker({form}: {form: VariationForm}) {
  const {image} = form.values
  // With one picture this is 2: the add button and one frame. With three it is 0, so the button is
  // left out, and `Array.from` takes the length of -1 as 0 and draws no frame.
  const emptyCount = Math.max(0, MAX_IMAGES - image.length)

  // Builds on the values at the time of the update, not on those of this render, so a picture that
  // arrives late doesn't undo other edits. The slice drops a fourth picture.
  function add(file: PickedFile) {
    const slot = {name: file.uri, file}
    form.setValues(now => ({...now, image: [...now.image, slot].slice(0, MAX_IMAGES)}))
  }

  return (
    <View gap={spacings.space2}>
      <Text type="fs14fw600White">Upload gambar</Text>
      <Text type="fs12fw500DarkGrey">*Maksimal 3 gambar</Text>
      <View row wrap gap={spacings.space16} marginTop={spacings.space10}>
        {image.map((slot, index) => (
          <View key={`${index} ${slot.name}`}>
            <SlotPicture uri={pictureUri(slot.file)} />
            <Pressable
              aria-label={`Hapus gambar ${index + 1}`}
              hitSlop={spacings.space10}
              onPress={() => form.setValues(now => withoutImage(now, slot))}
              style={styles.remove}
            >
              <Icon name="iconCloseWhite" size={spacings.space10} />
            </Pressable>
          </View>
        ))}
        {emptyCount > 0 && (
          <Pressable key={image.length} aria-label="Tambah Foto" onPress={() => pickPicture(add)}>
            <Image source={images.uploadImage} style={SLOT_SIZE} />
          </Pressable>
        )}
        {Array.from({length: emptyCount - 1}, (_, index) => (
          <Image key={index} source={images.uploadImageBorder} style={SLOT_SIZE} />
        ))}
      </View>
    </View>
  )
}

/**
 * The negative offsets let the remove button hang over the picture's top right corner.
 */
const styles = StyleSheet.create({
  remove: {
    position: 'absolute',
    top: -spacings.space6,
    right: -spacings.space6,
    width: spacings.space22,
    height: spacings.space22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round12,
    backgroundColor: colors.red,
  },
})
