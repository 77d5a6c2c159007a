/*
 * Shows proof pictures and videos at full size, in one of two ways. A picked file is drawn
 * straight from the route's parameters. The proofs of a complaint come from the chat's cached
 * messages, and the strip below them changes which one is active. A video is handed to the video
 * view in both cases.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import type {RouteParams, ScreenProps} from '@/core/navigation/routes'
import {useFetched} from '@/core/query/useFetched'
import {Pressable} from '@/ui/buttons/Pressable'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'
import {Image} from '@/ui/picture/Image'
import {percentOfHeight, percentOfWidth, radius} from '@/ui/theme/metrics'
import {View} from '@/ui/View'
import {BrokenPicture} from '@/ui/viewer/BrokenPicture'
import {ImageViewer} from '@/ui/viewer/ImageViewer'

import type {ComplaintMessage} from '../api'
import {withProofs} from '../rules'
import {fetchComplaintChat} from '../state'
import {ThumbnailStrip} from './ThumbnailStrip'
import {VideoView} from './VideoView'

type Params = RouteParams['ComplaintImageView']

/** Shows all proofs of a complaint, or one picked file before it is sent. */
export function ComplaintImageView({route: {params}}: ScreenProps<'ComplaintImageView'>) {
  // The item's id decides the mode. Without one there is no chat to read, so the parameters
  // themselves must describe the file.
  return (
    <Screen edges={['bottom']}>
      {params.transaction_id ? (
        <CaseProofs {...params} transactionId={params.transaction_id} />
      ) : (
        <PickedProof {...params} />
      )}
    </Screen>
  )
}

function PickedProof({image, ratio, type}: Params) {
  if (type === 'video' && image) return <VideoView video={image} />

  // `ratio` is width divided by height, so 0.5 gives a height of twice the frame's width. A
  // missing or zero ratio counts as 1, a square, which also avoids dividing by zero. The height
  // stops at 70% of the screen's, and "cover" then crops the picture.
  const height = Math.min(FRAME_WIDTH / (ratio || 1), percentOfHeight(70))
  return (
    <View size="normal" flex style={styles.centred}>
      <Image source={{uri: image}} resizeMode="cover" style={[styles.frame, {height}]} />
    </View>
  )
}

function CaseProofs({transactionId, currentImageId, image}: Params & {transactionId: string}) {
  // The chat under this screen keeps the cached messages up to date.
  const chat = useFetched({...fetchComplaintChat(transactionId), freshForMs: Infinity})
  // The choice is kept as an address, not an index, because a new proof at the front would shift
  // every index. If no proof has this address, the one created at `currentImageId` is taken, and
  // after that the newest. `image` only sets the first value: later choices come from the strip.
  const [chosenAddress, setChosenAddress] = useState(image)
  const proofs = withProofs(chat.data ?? [])
  const active =
    proofs.find(proof => proof.resolusi_image === chosenAddress) ??
    proofs.find(proof => proof.resolusi_created === currentImageId) ??
    proofs[0]

  // These two checks must come before the one for a missing proof. Until messages arrive `proofs`
  // is empty, so a chat that is still loading would otherwise look like one without proofs.
  if (chat.status === 'loading') return <Spinner />
  if (chat.status === 'failed') return <LoadFailure onRetry={chat.reload} />
  if (!active) return <MissingProof />

  // The key remounts the details for another address, so an open zoom or a broken picture isn't
  // carried over to the next proof.
  return (
    <>
      <ComplaintImageViewDetails key={active.resolusi_image} item={active} />
      <ThumbnailStrip
        proofs={proofs}
        activeIndex={proofs.indexOf(active)}
        onChosen={proof => setChosenAddress(proof.resolusi_image)}
      />
    </>
  )
}

/** Proofs are mostly screenshots with small print, so a press opens a picture for zooming. */
function ComplaintImageViewDetails({item: {type, resolusi_image: uri}}: {item: ComplaintMessage}) {
  // Both states belong to one address and rely on the caller's key to start afresh. Once the
  // picture is broken, the zoom can't be opened either, since the pressable area is replaced.
  const [isZooming, setZooming] = useState(false)
  const [isBroken, setBroken] = useState(false)
  if (type === 'video') return <VideoView video={uri} />
  if (isBroken) return <MissingProof />

  return (
    <>
      <Pressable flex aria-label="Perbesar gambar" onPress={() => setZooming(true)}>
        <Image
          source={{uri}}
          onBroken={() => setBroken(true)}
          testID="proofPictureTI"
          style={StyleSheet.absoluteFill}
        />
      </Pressable>
      <ImageViewer visible={isZooming} images={[uri]} onClose={() => setZooming(false)} />
    </>
  )
}

const MissingProof = () => (
  <View size="normal" flex style={styles.centred}>
    <BrokenPicture />
  </View>
)

/**
 * Must stay above `styles`, which reads it while the module loads. `PickedProof` can stand earlier
 * because it reads it only when it renders.
 */
const FRAME_WIDTH = percentOfWidth(90)

const styles = StyleSheet.create({
  centred: {alignItems: 'center', justifyContent: 'center'},
  frame: {width: FRAME_WIDTH, borderRadius: radius.round10},
})
