import type {UploadFile} from '@/core/api/envelope'
import type {PickedFile} from '@/platform/mediaPicker/contract'

/** A picture in a form: a URL on the server, or a file that was just picked. */
export type FormPicture = string | PickedFile

type Absent = null | undefined

export const isNewPick = (picture: FormPicture | Absent): picture is PickedFile =>
  typeof picture === 'object' && picture?.isNew === true

/** The address from which the picture can be drawn; "" without a picture. */
export const pictureUri = (picture: FormPicture | Absent) =>
  isNewPick(picture) ? picture.uri : (picture ?? '')

export const validateImageFormat = (fileName: string | Absent) =>
  /\.(?:jpg|jpeg|png)$/i.test(fileName ?? '')

export const getFileName = (uri: string | Absent) => uri?.split('/').pop() ?? ''

/**
 * Undefined unless the member has picked a new picture. The API expects "image/jpeg" even for a
 * PNG.
 */
export const composeImageMeta = (picture: FormPicture | Absent): UploadFile | undefined =>
  isNewPick(picture) ? {uri: picture.uri, name: picture.name, type: 'image/jpeg'} : undefined

export const composeImageObject = (picked: PickedFile[] | Absent) => composeImageMeta(picked?.[0])
