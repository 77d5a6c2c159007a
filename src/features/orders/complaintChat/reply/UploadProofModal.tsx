/*
 * Offers the sources of a proof in two steps, first gallery or camera, then photo or video. Each
 * final choice goes through `take`, which runs the picker, judges the file and reports either a
 * problem or the result. The parent mounts the sheet only while the member is choosing, so it is
 * always visible and starts at the first step each time.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {UNREADABLE} from '@/core/tellUnreadable'
import type {CameraOptions, PickedFile, PickOptions} from '@/platform/mediaPicker/contract'
import {mediaPicker} from '@/platform/mediaPicker/mediaPicker'
import {Pressable} from '@/ui/buttons/Pressable'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {cameraVideoProblem, galleryProblem} from './proofRules'

/**
 * Given to the camera for photos only. Those aren't judged by a size rule afterwards, unlike
 * pictures from the gallery.
 */
const PHOTO_BOUND = {width: 1448, height: 1448}

/**
 * One text for each failure that the picker reports through `onCameraFailed`, so it names both
 * permissions and storage space.
 */
const NO_SHOT =
  'Foto atau video tidak dapat diambil. Periksa izin kamera dan penyimpanan di Pengaturan ponsel > Aplikasi > Nuvexa > Izin, serta ruang kosong di ponsel.'

type Props = {
  /** `proof` is undefined if the member cancelled. */
  onPicked: (proof: PickedFile | undefined) => void
  /** Called when the file is not accepted. The sheet stays open for another choice. */
  onProblem: (text: string) => void
  /**
   * Also called after a choice is complete or cancelled, following `onPicked`.
   */
  onClose: () => void
}

/** Asks where the proof comes from: the gallery, or the camera for a photo or a video. */
export function UploadProofModal({onPicked, onProblem, onClose}: Props) {
  const [isAtCamera, setAtCamera] = useState(false)

  async function take(
    pick: (options: PickOptions & CameraOptions) => Promise<PickedFile[]>,
    problemOf?: (file: PickedFile) => string | undefined,
  ) {
    // Filled by the callbacks while the picker runs, so it can be read only after the `await`.
    let problem: string | undefined
    const [file] = await pick({
      onUnreadable: () => (problem = UNREADABLE),
      onCameraFailed: () => (problem = NO_SHOT),
    })
    // A problem from the picker wins over the file's own. Without a file there is nothing to
    // judge, and a cancelled choice goes on to `onPicked` with undefined. An mp4 of 25 MB from the
    // gallery gets the text for videos over 20 MB and stops at the next line, while one of exactly
    // 20 MB passes.
    problem ??= file && problemOf?.(file)
    if (problem) return onProblem(problem)
    onPicked(file)
    onClose()
  }

  const openGallery = () =>
    take(options => mediaPicker.fromGallery({...options, kind: 'mixed'}), galleryProblem)
  const takePhoto = () => take(options => mediaPicker.fromCamera({...options, bound: PHOTO_BOUND}))
  const takeVideo = () =>
    take(options => mediaPicker.fromCamera({...options, kind: 'video'}), cameraVideoProblem)

  // Doesn't wait for the answer about the camera, so both camera choices appear whatever the
  // member decides.
  function showCamera() {
    setAtCamera(true)
    void mediaPicker.askForCamera()
  }

  // Closing at the camera step only goes back to the first one. The key makes React build new
  // buttons for that step instead of reusing those of the first.
  return (
    <ModalView
      visible
      label="Lampirkan bukti"
      onRequestClose={isAtCamera ? () => setAtCamera(false) : onClose}
    >
      {isAtCamera ? (
        <View key="camera" row>
          <Source text="Ambil Foto" icon="iconCamera" onPress={takePhoto} />
          <Source text="Ambil Video" icon="iconVideoUpload" onPress={takeVideo} />
        </View>
      ) : (
        <View row>
          <Source text="Ambil Gambar" icon="iconCamera" onPress={showCamera} />
          <Source text="Buka Galeri" icon="iconGallery" onPress={openGallery} />
        </View>
      )}
    </ModalView>
  )
}

function Source({text, icon, onPress}: {text: string; icon: ImageKey; onPress: () => void}) {
  return (
    <Pressable flex onPress={onPress} style={styles.source}>
      <Icon name={icon} size={spacings.space27} />
      <Text type="fs14fw400DarkGrey">{text}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  source: {
    height: spacings.space80,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space6,
  },
})
