/*
 * Turns a text into a description of the page behind its first link. The content type decides the
 * path: a picture is measured, a video file is only marked as such, and anything else is searched
 * as HTML. There the head supplies the words and the preferred picture, and the image tags are a
 * fallback. Pictures from all paths pass the same size check.
 */
import type {Task} from '@/core/tasks/runTask'
import {outsidePages} from '@/platform/outsidePages/outsidePages'

import {
  getActualImageUrl,
  getContent,
  getHtmlEntitiesDecodedText,
  getImageSize,
  REGEX_EMAIL,
  REGEX_IMAGE_CONTENT_TYPE,
  REGEX_IMAGE_TAG,
  REGEX_LINK,
  REGEX_META,
  REGEX_TITLE,
  REGEX_VIDEO_CONTENT_TYPE,
  REGEX_YOUTUBE_CONTENT_TYPE,
} from './linkPreviewUtils'

const REQUEST_TIMEOUT_MS = 5000
/**
 * Applies to the shorter side, in pixels: 100x900 is refused and 101x900 is accepted.
 */
const SMALLEST_SIDE = 101
const STEEPEST_RATIO = 10
const MOST_TRIED_IMAGES = 5
/** Longer texts are cut, since they could block the app. */
const MOST_LETTERS = 2000

export type PreviewDataImage = {url: string; width: number; height: number}

export type PreviewData = {
  title?: string
  description?: string
  image?: PreviewDataImage
  link?: string
  video?: true
}

type Args = [text: string, requestTimeout?: number, youtubeOnly?: boolean]

/** Describes the page behind the first link in a text. After any failure the preview is empty. */
export const getPreviewDataTask: Task<Args, PreviewData> =
  () =>
  async (text, requestTimeout = REQUEST_TIMEOUT_MS, youtubeOnly = false) => {
    const link = firstLinkOf(text)
    const page = link && (await outsidePages.read(link, requestTimeout).catch(() => undefined))
    if (!link || !page) return {}

    if (REGEX_IMAGE_CONTENT_TYPE.test(page.contentType)) {
      return {link, image: await getPreviewDataImage(link)}
    }
    // A video file has no page to read, so the link and the mark are all there is. With
    // `youtubeOnly`, the mark is left out.
    if (REGEX_VIDEO_CONTENT_TYPE.test(page.contentType)) {
      return youtubeOnly ? {link} : {link, video: true}
    }
    if (!page.text) return {}

    const {imageUrl, ...words} = readHead(page.text, link)
    // Without a usable `og:image`, the page's own pictures are tried and `video` stays unset, even
    // for a YouTube link.
    const image = await getPreviewDataImage(imageUrl)
    if (!image) return {...words, link, image: await largestImageOf(page.text, link)}
    return {...words, link, image, ...(REGEX_YOUTUBE_CONTENT_TYPE.test(link) && {video: true})}
  }

/** Undefined for a picture that can't be loaded, is as small as an icon, or is a thin strip. */
export async function getPreviewDataImage(url?: string): Promise<PreviewDataImage | undefined> {
  const size = url && (await getImageSize(url).catch(() => undefined))
  if (!url || !size) return undefined

  const shorter = Math.min(size.width, size.height)
  const longer = Math.max(size.width, size.height)
  // The first test also protects the division from a side of 0. A picture of 2000x150 has a ratio
  // of 13.3 and is refused.
  return shorter >= SMALLEST_SIDE && longer / shorter < STEEPEST_RATIO ? {url, ...size} : undefined
}

function firstLinkOf(text: string) {
  const link = REGEX_LINK.exec(text.slice(0, MOST_LETTERS).replace(REGEX_EMAIL, ''))?.[0]
  return link && (/^https?:\/\//i.test(link) ? link : `https://${link}`)
}

function readHead(html: string, link: string) {
  // Without a "<body", `indexOf` gives -1, and the head becomes empty instead of the whole page
  // minus one character.
  const head = html.slice(0, Math.max(0, html.indexOf('<body')))
  const tags = [...head.matchAll(REGEX_META)].map(([, name, content]) => ({
    name: unquoted(name),
    content: unquoted(content),
  }))
  // Values come in the order of the tags, not of the keys, and empty ones are dropped.
  const valuesOf = (...keys: string[]) =>
    tags.flatMap(({name, content}) => keys.flatMap(key => getContent(name, content, key) || []))

  return {
    title: wordsFrom(REGEX_TITLE.exec(head)?.[1]) ?? wordsFrom(valuesOf('og:title')[0]),
    description: wordsFrom(valuesOf('og:description', 'description')[0]),
    imageUrl: valuesOf('og:image')
      .map(address => getActualImageUrl(link, address))
      .find(Boolean),
  }
}

async function largestImageOf(html: string, link: string) {
  const sources = [...html.matchAll(REGEX_IMAGE_TAG)]
    .map(([, source]) => unquoted(source))
    .filter(source => !source.startsWith('data'))

  let largest: PreviewDataImage | undefined
  // Pictures are measured one after another. With 5000 ms allowed for each, five that never load
  // delay the preview by 25 seconds.
  for (const source of sources.slice(0, MOST_TRIED_IMAGES)) {
    const image = await getPreviewDataImage(getActualImageUrl(link, source))
    // A strict comparison, so the first of several equally large pictures wins. A refused picture
    // counts as 0.
    if (areaOf(image) > areaOf(largest)) largest = image
  }
  return largest
}

const wordsFrom = (html?: string) => getHtmlEntitiesDecodedText(html?.slice(0, MOST_LETTERS))
const unquoted = (value = '') => value.slice(1, -1)
const areaOf = (image?: PreviewDataImage) => (image ? image.width * image.height : 0)
