import type {UploadFile} from '@/core/api/envelope'

export type ImagePickerResult = {
  canceled?: boolean
  assets?: {uri?: string; fileName?: string | null}[] | null
}

const JPEG = 'image/jpeg'

export const validateImageFormat = (fileName: string | null | undefined) =>
  /\.(?:jpg|jpeg|png)$/.test(fileName ?? '')

export const getFileName = (uri: string | null | undefined) => uri?.split('/').pop() ?? ''

export const composeImageMeta = (uri: string): UploadFile => ({
  uri,
  name: getFileName(uri),
  type: JPEG,
})

/** The first picked picture as an upload; every field is "" when the picker was cancelled. */
export function composeImageObject(result: ImagePickerResult | null | undefined): UploadFile {
  if (result?.canceled) return {uri: '', name: '', type: ''}

  const asset = result?.assets?.[0]
  return {uri: asset?.uri ?? '', name: asset?.fileName ?? '', type: JPEG}
}
