/*
 * Lets the member add a video by its link and previews it. The typed text goes to the draft's
 * `videoField`, and LinkPreview reads it from there. What the preview finds goes through
 * `takePreview` into the draft's `media`, so the text in the box and the accepted video are two
 * separate values. The section is open while `isPhotoMode` is false.
 */
import {cleanText} from '@/core/format/text'
import {openURL} from '@/core/openURL'
import {useFixedSwitch} from '@/core/remoteConfig/values'
import {TextInput} from '@/ui/input/TextInput'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {LinkPreview} from '../../linkPreview/LinkPreview'
import type {PreviewData} from '../../linkPreview/previewData'
import {eraseVideo, takePreview} from '../state/mediaChoices'
import {changeDraft} from '../state/postDraft'
import {videoLinkOf, videosOf, type FormMedia} from '../state/rules'
import {useDraft, useComposer} from '../useDraft'
import {EraseSection, MediaCard} from './MediaCard'

export function VideoLinkSection() {
  const isYoutubeOnly = useFixedSwitch('TIMELINE_YOUTUBE_VIDEO')
  const {postId} = useComposer()
  const hasLink = useDraft(({videoField}) => videoField !== '')
  // Compared with false on purpose: undefined means that neither photos nor video has been chosen,
  // and then this card stays closed.
  const isOpen = useDraft(({isPhotoMode}) => isPhotoMode === false)

  return (
    <MediaCard
      icon="iconVideo"
      label={`Tambah URL ${isYoutubeOnly ? 'Youtube' : 'Video'}`}
      disabled={isOpen}
      onPress={() => changeDraft(postId, {isPhotoMode: false})}
      eraser={
        <EraseSection
          visible={hasLink}
          label="Hapus link video"
          onPress={() => eraseVideo(postId)}
        />
      }
    >
      {isOpen && <VideoLinkInput isYoutubeOnly={isYoutubeOnly} />}
    </MediaCard>
  )
}

function VideoLinkInput({isYoutubeOnly}: {isYoutubeOnly: boolean}) {
  const {postId} = useComposer()
  const typed = useDraft(({videoField}) => videoField)
  // A press on the preview opens this link from `media`, not the typed text, and does nothing
  // while no video has been accepted.
  const acceptedLink = useDraft(({media}) => videoLinkOf(media))
  // While the box still holds the stored video's URL, the preview is built from the stored data.
  // After a change to the text, or for a new post, `previewData` is undefined.
  const storedVideo = useDraft(({stored}) => videosOf(stored?.media_list ?? [])[0])

  return (
    <View gap={spacings.space12} marginBottom={spacings.space16}>
      <TextInput
        borderActive
        inputMode="url"
        placeholder="Masukkan link video"
        value={typed}
        onChangeText={text => changeDraft(postId, {videoField: cleanText(text)})}
      />
      <LinkPreview
        isVideo
        text={typed}
        youtubeConfig={isYoutubeOnly}
        previewData={storedVideo?.url === typed ? previewOf(storedVideo) : undefined}
        onPreviewDataFetched={preview => takePreview(postId, preview)}
        onPress={() => acceptedLink && void openURL(acceptedLink)}
      />
    </View>
  )
}

/** The server doesn't tell the size of a thumbnail, so the usual shape of a video is assumed. */
const USUAL_SIZE = {width: 16, height: 9}

/**
 * An empty `meta` gives no image at all, rather than an image with an empty URL.
 */
const previewOf = ({url, meta}: FormMedia): PreviewData => ({
  link: url,
  video: true,
  image: meta ? {url: meta, ...USUAL_SIZE} : undefined,
})
