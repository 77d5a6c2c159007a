import {StyleSheet} from 'react-native'

import type {PickedFile} from '@/platform/mediaPicker/contract'
import {pickPicture} from '@/shared/profileForm/pickPicture'
import {Pressable} from '@/ui/buttons/Pressable'
import {Image} from '@/ui/picture/Image'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'

const KINDS = {
  logo: {label: 'Pilih logo toko', placeholder: 'upload'},
  cover: {label: 'Pilih sampul toko', placeholder: 'uploadCover'},
} as const

type Props = {
  kind: keyof typeof KINDS
  picture?: PickedFile
  /**
   * Called without a picture when the gallery is cancelled. That is how the member removes a
   * picture.
   */
  onPick: (picture?: PickedFile) => void
}

/** Shows the picture that will be sent, and opens the gallery for another. */
export function PictureField({kind, picture, onPick}: Props) {
  const {label, placeholder} = KINDS[kind]

  return (
    <Pressable
      aria-label={label}
      onPress={() => pickPicture(onPick, {onCancel: onPick})}
      style={styles[kind]}
    >
      <Image
        testID={`${kind}${picture ? 'Preview' : 'Placeholder'}TI`}
        source={picture ? {uri: picture.uri} : images[placeholder]}
        resizeMode={picture ? 'cover' : 'stretch'}
        style={styles.picture}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  logo: {width: spacings.space100, height: spacings.space100, alignSelf: 'center'},
  cover: {height: spacings.space120, marginTop: spacings.space8},
  picture: {width: '100%', height: '100%', borderRadius: radius.round10},
})
