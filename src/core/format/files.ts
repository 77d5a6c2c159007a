import type {UploadFile} from '@/core/api/envelope'
import type {PickedFile} from '@/platform/mediaPicker/contract'

/** A picture in a form: the address of the one that the server has, or a new pick. */
export type FormPicture = string | PickedFile

type Absent = null | undefined

export const isNewPick = (picture: FormPicture | Absent): picture is PickedFile =>
  typeof picture === 'object' && picture?.isNew === true

/** Where to draw it from; "" for none. */
export const pictureUri = (picture: FormPicture | Absent) =>
  isNewPick(picture) ? picture.uri : (picture ?? '')

export const validateImageFormat = (fileName: string | Absent) =>
  /\.(?:jpg|jpeg|png)$/i.test(fileName ?? '')

export const getFileName = (uri: string | Absent) => uri?.split('/').pop() ?? ''

/** Only a new pick is uploaded. The photo and cover forms declare every picture a JPEG. */
export const composeImageMeta = (picture: FormPicture | Absent): UploadFile | undefined =>
  isNewPick(picture) ? {uri: picture.uri, name: picture.name, type: 'image/jpeg'} : undefined

/** The first picture of a pick as an upload; none when the pick was cancelled. */
export const composeImageObject = (picked: PickedFile[] | Absent) => composeImageMeta(picked?.[0])
