import {useState, type ReactNode} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {openURL} from '@/core/openURL'
import {PressArea, type PressAreaProps} from '@/ui/buttons/PressArea'
import {Spinner} from '@/ui/feedback/Spinner'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {oneOf} from './linkPreviewUtils'
import {PreviewBody, type PreviewLook} from './PreviewBody'
import type {PreviewData} from './previewData'
import {usePreviewData, type PreviewRequest} from './usePreviewData'

type Props = PreviewRequest &
  PreviewLook & {
    /** Accepts only links to a video. For any other link, a message replaces the preview. */
    isVideo?: boolean
    /** Called when the preview is pressed. Without it, the link opens outside the app. */
    onPress?: () => void
    containerStyle?: StyleProp<ViewStyle>
    touchableWithoutFeedbackProps?: PressAreaProps
    renderLinkPreview?: (card: {previewData: PreviewData; containerWidth: number}) => ReactNode
  }

/** Watches a text, and shows what its first link leads to once the typing has stopped. */
export function LinkPreview(props: Props) {
  const {text, isVideo, youtubeConfig, previewData, onPress, renderLinkPreview} = props
  const {isWaiting, preview: found = {}} = usePreviewData(props)
  // An edited post keeps its video, even if the page behind the link no longer has one.
  const preview = (isVideo && !found.video && previewData) || found
  const [containerWidth, setContainerWidth] = useState(0)
  if (!text) return null

  const hasCard = isVideo ? preview.video : preview.image || preview.description || preview.title
  const body = <PreviewBody {...props} preview={preview} containerWidth={containerWidth} />
  const notAVideo = `Tidak dikenali sebagai link video${youtubeConfig ? ' Youtube' : ''}, \nsilahkan coba link lain`

  return (
    <View
      style={[styles.container, props.containerStyle]}
      onLayout={({nativeEvent}) => setContainerWidth(nativeEvent.layout.width)}
    >
      {isWaiting && <Spinner />}
      {!isWaiting && !hasCard && !isVideo && <Message text="Preview tidak tersedia" />}
      {!isWaiting && (hasCard || isVideo) ? (
        <PressArea
          role="link"
          onPress={onPress ?? (() => preview.link && void openURL(preview.link))}
          {...props.touchableWithoutFeedbackProps}
        >
          {hasCard ? (
            oneOf(renderLinkPreview, body)({previewData: preview, containerWidth})
          ) : (
            <Message text={notAVideo} />
          )}
        </PressArea>
      ) : null}
    </View>
  )
}

const Message = ({text}: {text: string}) => (
  <Text center type="fs14fw400White" style={styles.message}>
    {text}
  </Text>
)

const styles = StyleSheet.create({
  container: {borderRadius: radius.round10, backgroundColor: colors.textField},
  message: {padding: spacings.space24},
})
