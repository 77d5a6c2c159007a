import {Image} from 'react-native'

import {readHtml} from '@/ui/html/readHtml'

export const REGEX_EMAIL = /[\w+.-]+@[\w.-]+\.[\w-]+/g
export const REGEX_LINK =
  /(?:(?:https?|ftp):\/\/)?[\w-]+(?:\.[\w-]+)+(?:[\w.,@?^=%&:/~+#-]*[\w@?^=%&/~+#-])?/i

// These patterns must not scan any text twice: a malicious page could block the app for minutes.
export const REGEX_TITLE = /<title[^<>\n]*>([^<\n]*)<\/title>/
export const REGEX_META =
  /<meta(?:(?!(?:property|name)=["'])[^<>\n]){0,4000}(?:property|name)=("[^"\n]*"|'[^'\n]*')(?:(?!content=["'])[^<>\n]){0,4000}content=("[^"\n]*"|'[^'\n]*')/g
export const REGEX_IMAGE_TAG =
  /<img[\r\n]*(?:(?! src=["'])[^<>\r\n]){0,4000} src=("[^"\n]*"|'[^'\n]*')/g

/** Tested against the link, not against the content type. */
export const REGEX_YOUTUBE_CONTENT_TYPE =
  /^(?:https?:)?(?:\/\/)?(?:youtu\.be\/|(?:www\.|m\.)?youtube\.com\/(?:watch|v|embed|shorts)(?:\.php)?(?:\?.*v=|\/))[\w-]{7,15}(?:[?&][\w-]+=[\w-]+)*(?:[&/#].*)?$/
export const REGEX_IMAGE_CONTENT_TYPE = /image/
export const REGEX_VIDEO_CONTENT_TYPE = /video/

const IMAGE_LIMIT_MS = 5000

export function getActualImageUrl(pageLink: string, imageUrl = '') {
  const address = imageUrl.trim()
  if (!address || address.startsWith('data')) return undefined
  if (address.startsWith('//')) return `https:${address}`
  if (address.startsWith('http')) return address
  return `${pageLink.replace(/\/$/, '')}/${address.replace(/^\//, '')}`
}

export function getHtmlEntitiesDecodedText(text = '') {
  let decoded = ''
  readHtml(text.trim().replaceAll('<', '&lt;'), {
    ontext: piece => (decoded += piece),
    onopentag() {},
    onclosetag() {},
  })
  return decoded || undefined
}

/** What a meta tag says about `key`. Some pages swap the tag's two values. */
export function getContent(attribute: string, content: string, key: string) {
  if (attribute.trim() === key) return content.trim()
  return content.trim() === key ? attribute.trim() : undefined
}

/** Loads the picture to measure it. Rejects if it can't be loaded or takes too long. */
export const getImageSize = (url: string) =>
  new Promise<{width: number; height: number}>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The picture took too long')), IMAGE_LIMIT_MS)
    Image.getSize(
      url,
      (width, height) => {
        clearTimeout(timer)
        resolve({width, height})
      },
      failure => {
        clearTimeout(timer)
        reject(failure)
      },
    )
  })

export const oneOf =
  <Args extends unknown[], Drawn>(
    override: ((...args: Args) => Drawn) | undefined,
    fallback: Drawn,
  ) =>
  (...args: Args) =>
    override ? override(...args) : fallback
