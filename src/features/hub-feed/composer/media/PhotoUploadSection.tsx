/*
 * Lets the member choose photos for the post and shows them as tiles. The photos and the mode are
 * in the draft under `postId`; only the two popups, for a refused format and for an enlarged
 * photo, use local state. A press on the card switches the draft to photo mode and starts the
 * picker if there are no photos yet. Picked files go through `addPhotos`, and the tiles then
 * follow from the changed draft.
 */
import {useState} from 'react'

import {tellUnreadable} from '@/core/tellUnreadable'
import {mediaPicker} from '@/platform/mediaPicker/mediaPicker'
import {PressArea} from '@/ui/buttons/PressArea'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {ModalView} from '@/ui/modal/ModalView'
import {Image} from '@/ui/picture/Image'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {addPhotos, erasePhotos} from '../state/mediaChoices'
import {changeDraft} from '../state/postDraft'
import {MOST_PHOTOS, photosOf, type FormMedia} from '../state/rules'
import {useDraft, useComposer} from '../useDraft'
import {EraseSection, MediaCard} from './MediaCard'
import {ThumbnailPhotoPost, UploadOneMb} from './photoTiles'

const PHOTO_BOUND = {width: 1024, height: 1024}

export function PhotoUploadSection() {
  const {postId} = useComposer()
  const hasPhoto = useDraft(({media}) => photosOf(media).length > 0)
  const isPhotoMode = useDraft(draft => draft.isPhotoMode === true)
  const [isFormatRefused, setFormatRefused] = useState(false)
  const [largePhoto, setLargePhoto] = useState<FormMedia>()
  // Both conditions are needed, because photos stay in the draft while the video card is the open
  // one. The card's header is disabled while the tiles show, and the add tile takes over the
  // picking.
  const showsTiles = hasPhoto && isPhotoMode

  // The picker's limit ignores photos already held, so `addPhotos` cuts the joined list. With a
  // maximum of 5, 3 held and 4 picked, the first 2 of the picked ones are kept.
  async function pick() {
    const files = await mediaPicker.fromGallery({
      limit: MOST_PHOTOS,
      bound: PHOTO_BOUND,
      onUnreadable: tellUnreadable,
    })
    // One refused file is enough to show the message, though the others have been added. An empty
    // list counts as accepted.
    setFormatRefused(!addPhotos(postId, files))
  }

  // The mode changes before the picker opens. If the draft already has photos, this only brings
  // their tiles back.
  function choosePhotos() {
    changeDraft(postId, {isPhotoMode: true})
    if (!hasPhoto) void pick()
  }

  return (
    <MediaCard
      icon="iconCamera"
      label="Upload Foto (Maksimal 5 foto)"
      disabled={showsTiles}
      onPress={choosePhotos}
      eraser={
        <EraseSection
          visible={hasPhoto}
          label="Hapus semua foto"
          onPress={() => erasePhotos(postId)}
        />
      }
    >
      {showsTiles && (
        <View row wrap gap={spacings.space12} marginBottom={spacings.space16}>
          <ThumbnailPhotoPost onShow={setLargePhoto} />
          <UploadOneMb onPress={() => void pick()} />
        </View>
      )}
      <LargePhoto photo={largePhoto} onClose={() => setLargePhoto(undefined)} />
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

function LargePhoto({photo, onClose}: {photo?: FormMedia; onClose: () => void}) {
  return (
    <ModalView visible={photo !== undefined} label="Foto" onRequestClose={onClose}>
      <PressArea aria-label="Tutup foto" onPress={onClose} style={{height: percentOfHeight(80)}}>
        <Image source={photo && {uri: photo.url}} resizeMode="contain" />
      </PressArea>
    </ModalView>
  )
}
