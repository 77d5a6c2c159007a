import {useState, type ReactNode} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {DEFAULT_BANNER_IMAGE} from '@/core/api/endpoints'
import {CORE_ASSETS} from '@/core/environment'
import {pictureUri, type FormPicture} from '@/core/format/files'
import type {PickedFile, Size} from '@/platform/mediaPicker/contract'
import {Pressable} from '@/ui/buttons/Pressable'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {pickPicture} from './pickPicture'

const COVER_BOUND = {width: 1200, height: 1100}
const DEFAULT_BANNER = {uri: CORE_ASSETS + DEFAULT_BANNER_IMAGE}

type Props = {picture: FormPicture | undefined; onPick: (picture: PickedFile) => void}

type PhotoProps = Props & {
  title: string
  /** Shown on the photo instead of the pencil. */
  caption?: string
}

/** The limits shown below the title are only advice: larger photos are scaled down. */
export function PhotoPicker({title, caption, picture, onPick}: PhotoProps) {
  const uri = pictureUri(picture)

  return (
    <View gap={spacings.space8}>
      <View>
        <Text type="fs16fw600White">{title}</Text>
        <Text type="fs12fw500DarkGrey">
          (Max 1MB .PNG / .JPG) (Profil gambar tidak boleh kosong)
        </Text>
      </View>
      <PickArea label={caption ?? title} onPick={onPick} style={styles.tile}>
        <Image source={uri ? {uri} : images.illustrationDefaultAvatar} resizeMode="cover" />
        <View size="small" style={styles.badge}>
          {caption ? (
            <Text type="fs14fw600White">{caption}</Text>
          ) : (
            <Icon name="iconEditWhite" size={spacings.space20} />
          )}
        </View>
      </PickArea>
    </View>
  )
}

type CoverProps = Props & {sizeHint?: string}

export function CoverPicker({sizeHint = '1130 x 330px size minimum', picture, onPick}: CoverProps) {
  const uri = pictureUri(picture)

  return (
    <View gap={spacings.space8}>
      <Text type="fs16fw600White">
        Gambar Cover (Opsional)<Text type="fs12fw500DarkGrey"> (Max 2MB .PNG / .JPG)</Text>
      </Text>
      <PickArea label="Ganti Banner" bound={COVER_BOUND} onPick={onPick} style={styles.frame}>
        <View style={styles.cover}>
          <Image
            source={uri ? {uri} : DEFAULT_BANNER}
            resizeMode="cover"
            preLoaderSource={DEFAULT_BANNER}
            preLoaderResizeMode="cover"
            preLoaderStyle={styles.whole}
          />
          <View style={styles.panel}>
            <Icon name="iconCloudUpload" size={spacings.space40} color={colors.white} />
            <Text type="fs16fw700White">Ganti Banner</Text>
            <Text type="fs12fw500White">{sizeHint}</Text>
          </View>
        </View>
      </PickArea>
    </View>
  )
}

type AreaProps = Pick<Props, 'onPick'> & {
  label: string
  bound?: Size
  style: StyleProp<ViewStyle>
  children: ReactNode
}

function PickArea({label, bound, onPick, style, children}: AreaProps) {
  const [isRefusing, setRefusing] = useState(false)
  const take = (file: PickedFile) => (file.name.includes('.gif') ? setRefusing(true) : onPick(file))
  const close = () => setRefusing(false)

  return (
    <>
      <Pressable aria-label={label} onPress={() => pickPicture(take, {bound})} style={style}>
        {children}
      </Pressable>
      <ModalConfirmation
        visible={isRefusing}
        onRequestClose={close}
        headerText="Maaf, untuk saat ini format gif tidak didukung."
        positiveText="OK"
        positivePress={close}
      />
    </>
  )
}

const styles = StyleSheet.create({
  tile: {
    width: '40%',
    aspectRatio: 1,
    overflow: 'hidden',
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundImage,
  },
  badge: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    backgroundColor: colors.backgroundColorBottomLikeSection,
  },
  frame: {
    padding: spacings.space6,
    borderWidth: spacings.space2,
    borderStyle: 'dashed',
    borderRadius: radius.round10,
    borderColor: colors.textField,
  },
  cover: {width: '100%', aspectRatio: 1 / 0.6, overflow: 'hidden', borderRadius: radius.round7},
  whole: {width: '100%', height: '100%'},
  panel: {
    position: 'absolute',
    left: '15%',
    top: '10%',
    width: '70%',
    height: '80%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space2,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundColorBottomLikeSection,
  },
})
