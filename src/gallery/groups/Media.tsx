/*
 * Tries the picture viewer, the media picker, video playback, sharing and hashing, each from a
 * text link. The viewer reports the picture it was closed on, and that becomes its next starting
 * point. Picked files replace the previous ones and are drawn below the links, as a player or a
 * picture according to their type.
 */
import {useState} from 'react'

import {share} from '@/core/share'
import {showSnackbar} from '@/core/snackbar'
import {sha256} from '@/platform/digest/sha256'
import type {PickedFile} from '@/platform/mediaPicker/contract'
import {mediaPicker} from '@/platform/mediaPicker/mediaPicker'
import {pictureOf} from '@/shared/product/productFacts'
import {TextLink} from '@/ui/buttons/TextLink'
import {VideoPlayerView} from '@/ui/media/VideoPlayerView'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'
import {ImageViewer} from '@/ui/viewer/ImageViewer'

import {Specimen, Specimens} from '../Specimen'
import {useSampleProducts} from '../useSampleProducts'

const bound = {width: 1000, height: 1000}
/**
 * The keys are the link texts as well as the React keys. The values are functions, so a picker
 * opens on a press and not while rendering. The mixed pick is the one that passes no bound.
 */
const PICKS = {
  'Up to three photos': () => mediaPicker.fromGallery({limit: 3, bound}),
  'A photo or video': () => mediaPicker.fromGallery({kind: 'mixed'}),
  Camera: () => mediaPicker.fromCamera({bound}),
}
const LINK = {title: 'Nuvexa', url: 'https://contoh.test/s/1'}

export function Media() {
  const {rows} = useSampleProducts(24)
  // Adds a path that leads to no picture after at most four real ones, so the viewer can be seen
  // with one that fails to load. With four rows, that entry has index 4.
  const images = [...rows.slice(0, 4).map(pictureOf), '/missing.png']
  const [isViewing, setViewing] = useState(false)
  // Counts from zero, while the link text adds one: the initial 1 reads 'Open at picture 2'.
  const [index, setIndex] = useState(1)
  const [picked, setPicked] = useState<PickedFile[]>([])

  return (
    <Specimens>
      <Specimen title="Picture viewer">
        <TextLink text={`Open at picture ${index + 1}`} onPress={() => setViewing(true)} />
        <ImageViewer
          visible={isViewing}
          images={images}
          startIndex={index}
          onClose={last => {
            // Remembers the last picture before closing, so after a swipe to index 3 the link says
            // picture 4 and the viewer opens there.
            setIndex(last)
            setViewing(false)
          }}
          footer={<TextLink text="Tambahkan ke wishlist" onPress={() => showSnackbar('Footer')} />}
        />
      </Specimen>
      <Specimen title="Picking; a picked video plays">
        {Object.entries(PICKS).map(([text, pick]) => (
          <TextLink key={text} text={text} onPress={async () => setPicked(await pick())} />
        ))}
        {picked.map(file => (
          <Picked key={file.uri} file={file} />
        ))}
      </Specimen>
      <Specimen title="A video that cannot be played">
        <VideoPlayerView uri="/missing.mp4" style={{height: spacings.space100}} />
      </Specimen>
      <Specimen title="Sharing and digests">
        <TextLink text="Share a link" onPress={() => share(LINK)} />
        <TextLink text="SHA-256 of abc" onPress={async () => showSnackbar(await sha256('abc'))} />
      </Specimen>
    </Specimens>
  )
}

/**
 * The part of the type before the slash decides: 'video/mp4' gets the player, 'image/jpeg' the
 * picture. The outer View gives both the same fixed height, whatever the file's own size, which is
 * printed underneath.
 */
function Picked({file: {uri, name, type, width, height, sizeBytes}}: {file: PickedFile}) {
  return (
    <View gap={spacings.space4}>
      <View height={spacings.space200}>
        {type.startsWith('video/') ? <VideoPlayerView uri={uri} /> : <Image source={{uri}} />}
      </View>
      <Text type="fs14fw400White">{`${name}, ${type}, ${width} × ${height}, ${sizeBytes} bytes`}</Text>
    </View>
  )
}
