import {useState} from 'react'

import {useCell, useCellValue} from '@/core/state/useCell'
import {mediaPicker} from '@/platform/mediaPicker/mediaPicker'
import {PressArea} from '@/ui/buttons/PressArea'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {ModalView} from '@/ui/modal/ModalView'
import {Image} from '@/ui/picture/Image'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {
  aImagePreviewPostingTimeline,
  aIsUploadTimelineImage,
  aPostMedia,
} from '../state/createPostState'
import {addPhotos, erasePhotos} from '../state/mediaChoices'
import {MOST_PHOTOS, photosOf} from '../state/rules'
import {EraseSection, MediaCard} from './MediaCard'
import {ThumbnailPhotoPost, UploadOneMb} from './photoTiles'

const PHOTO_BOUND = {width: 1024, height: 1024}

export function PhotoUploadSection() {
  const hasPhoto = photosOf(useCellValue(aPostMedia)).length > 0
  const [isPhotoMode, setPhotoMode] = useCell(aIsUploadTimelineImage)
  const [isFormatRefused, setFormatRefused] = useState(false)
  const showsTiles = hasPhoto && isPhotoMode === true

  async function pick() {
    const files = await mediaPicker.fromGallery({limit: MOST_PHOTOS, bound: PHOTO_BOUND})
    setFormatRefused(!addPhotos(files))
  }

  function choosePhotos() {
    setPhotoMode(true)
    if (!hasPhoto) void pick()
  }

  return (
    <MediaCard
      icon="iconCamera"
      label="Upload Foto (Maksimal 5 foto)"
      disabled={showsTiles}
      onPress={choosePhotos}
      eraser={<EraseSection visible={hasPhoto} label="Hapus semua foto" onPress={erasePhotos} />}
    >
      {showsTiles && (
        <View row wrap size="plain" gap={spacings.space12} marginBottom={spacings.space16}>
          <ThumbnailPhotoPost />
          <UploadOneMb onPress={() => void pick()} />
        </View>
      )}
      <LargePhoto />
      <ModalConfirmation
        visible={isFormatRefused}
        headerText="Maaf, untuk saat ini format yang didukung hanya JPG, JPEG dan PNG."
        negativeText="OK"
        negativePress={() => setFormatRefused(false)}
        onRequestClose={() => setFormatRefused(false)}
      />
    </MediaCard>
  )
}

function LargePhoto() {
  const [photo, setPhoto] = useCell(aImagePreviewPostingTimeline)
  const close = () => setPhoto(undefined)

  return (
    <ModalView visible={photo !== undefined} onRequestClose={close}>
      <PressArea aria-label="Tutup foto" onPress={close} style={{height: percentOfHeight(80)}}>
        <Image source={photo && {uri: photo.url}} resizeMode="contain" />
      </PressArea>
    </ModalView>
  )
}
