/*
 * Lays out a loaded preview as a column: header, large picture, the caller's text, then a row with
 * title or link, description and a small picture. The data decides which parts appear, and the
 * caller's `render…` functions decide how they look. The default pieces are built first, and
 * `oneOf` picks between them and the caller's function.
 */
import type {ReactNode} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {oneOf} from './linkPreviewUtils'
import type {PreviewData, PreviewDataImage} from './previewData'
import {PreviewThumbnail} from './PreviewThumbnail'

const COLUMN_SHARE = 0.9

/** Each `render…` function replaces the default look of one part of the preview. */
export type PreviewLook = {
  header?: string
  textContainerStyle?: StyleProp<ViewStyle>
  metadataContainerStyle?: StyleProp<ViewStyle>
  metadataTextContainerStyle?: StyleProp<ViewStyle>
  renderHeader?: (header: string) => ReactNode
  /**
   * Gets undefined for a video without a picture, so an override must cope with that.
   */
  renderImage?: (image?: PreviewDataImage) => ReactNode
  renderMinimizedImage?: (image: PreviewDataImage) => ReactNode
  /**
   * Has no default look: the text itself is drawn only if this is given.
   */
  renderText?: (text: string) => ReactNode
  renderTitle?: (title: string) => ReactNode
  renderDescription?: (description: string) => ReactNode
}

type Props = PreviewLook & {text: string; preview: PreviewData; containerWidth: number}

export function PreviewBody({text, preview, containerWidth, header, ...look}: Props) {
  const {image, video, title, description, link} = preview
  // The container's width is 0 until its first layout has been measured, so the column starts
  // without width.
  const width = containerWidth * COLUMN_SHARE
  const isSquare = image !== undefined && image.width === image.height
  // A square picture beside words is shown small instead of large, even for a video. With 300x300
  // and a title, only the small one appears; with 300x300 and neither title nor description, both
  // do. At 640x360 only the large one appears.
  const hasThumbnail = Boolean(video || image) && !(isSquare && (title || description))

  const headerLine = (
    <Text numberOfLines={1} type="fs14fw600White">
      {header}
    </Text>
  )
  const titleLines = (
    <Text numberOfLines={2} type="fs16fw700White">
      {title}
    </Text>
  )
  const descriptionLines = (
    <Text numberOfLines={3} type="fs16fw400White">
      {description}
    </Text>
  )
  const thumbnail = <PreviewThumbnail image={image} width={width} />
  const smallImage = <Image source={{uri: image?.url}} resizeMode="cover" style={styles.small} />

  return (
    <View style={[styles.column, {width}, look.textContainerStyle]}>
      {header ? oneOf(look.renderHeader, headerLine)(header) : null}
      {hasThumbnail && oneOf(look.renderImage, thumbnail)(image)}
      {look.renderText?.(text)}
      <View row gap={spacings.space12} style={look.metadataContainerStyle}>
        <View flex gap={spacings.space4} style={look.metadataTextContainerStyle}>
          {title ? (
            oneOf(look.renderTitle, titleLines)(title)
          ) : (
            <Text type="fs16fw400White">{link}</Text>
          )}
          {description ? oneOf(look.renderDescription, descriptionLines)(description) : null}
        </View>
        {isSquare && oneOf(look.renderMinimizedImage, smallImage)(image)}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  column: {alignSelf: 'center', gap: spacings.space16, paddingVertical: spacings.space16},
  small: {width: spacings.space56, height: spacings.space56, borderRadius: radius.round12},
})
