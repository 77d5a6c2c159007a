import {useState} from 'react'

import {cleanText} from '@/core/format/text'
import {openURL} from '@/core/openURL'
import {getValueRemoteConfig} from '@/core/remoteConfig/values'
import {useCell, useCellValue} from '@/core/state/useCell'
import {TextInput} from '@/ui/input/TextInput'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {LinkPreview} from '../../linkPreview/LinkPreview'
import {aInputVideo, aIsUploadTimelineImage, aPostMedia} from '../state/createPostState'
import {eraseVideo, takePreview} from '../state/mediaChoices'
import {videoLinkOf} from '../state/rules'
import {EraseSection, MediaCard} from './MediaCard'

export function VideoLinkSection() {
  const [isYoutubeOnly] = useState(() => getValueRemoteConfig('TIMELINE_YOUTUBE_VIDEO'))
  const [isPhotoMode, setPhotoMode] = useCell(aIsUploadTimelineImage)
  const hasLink = useCellValue(aInputVideo) !== ''
  const isOpen = isPhotoMode === false

  return (
    <MediaCard
      icon="iconVideo"
      label={`Tambah URL ${isYoutubeOnly ? 'Youtube' : 'Video'}`}
      disabled={isOpen}
      onPress={() => setPhotoMode(false)}
      eraser={<EraseSection visible={hasLink} label="Hapus link video" onPress={eraseVideo} />}
    >
      {isOpen && <VideoLinkInput isYoutubeOnly={isYoutubeOnly} />}
    </MediaCard>
  )
}

function VideoLinkInput({isYoutubeOnly}: {isYoutubeOnly: boolean}) {
  const [typed, setTyped] = useCell(aInputVideo)
  const acceptedLink = videoLinkOf(useCellValue(aPostMedia))

  return (
    <View size="plain" gap={spacings.space12} marginBottom={spacings.space16}>
      <TextInput
        borderActive
        inputMode="url"
        placeholder="Masukkan link video"
        value={typed}
        onChangeText={text => setTyped(cleanText(text))}
      />
      <LinkPreview
        isVideo
        text={typed}
        youtubeConfig={isYoutubeOnly}
        onPreviewDataFetched={takePreview}
        onPress={() => acceptedLink && void openURL(acceptedLink)}
      />
    </View>
  )
}
