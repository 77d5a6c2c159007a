import type {UploadFile} from '@/core/api/envelope'
import {numbered, type FormFields} from '@/core/api/requestParts'
import {isNewPick} from '@/core/format/files'
import type {PickedFile} from '@/platform/mediaPicker/contract'

import type {CompleteDraft, VariationEntry} from './types'

const bit = (isOn: boolean) => (isOn ? '1' : '0')

/**
 * The server expects a picture's type to repeat the file's extension: "image/jpg" for "a.jpg", not
 * "image/jpeg".
 */
function uploadOf({uri, name: ownName}: PickedFile): UploadFile {
  // In a browser the picked file has a blob: or data: URL, which holds no file name.
  const name = /^(blob|data):/.test(uri) ? ownName : uri
  const extension = /\.(\w+)$/.exec(name)?.[1]
  return {uri, name, type: extension ? `image/${extension}` : 'image'}
}

const productFields = ({name, description, placement}: CompleteDraft) => ({
  name,
  description,
  category: placement.category.id,
  brand: placement.brand.id,
  server: placement.server.id,
  group: placement.group.id,
})

/** No ids are sent: the server recognises a saved variation by its name, which can't be changed. */
function variationFields(
  variations: VariationEntry[],
  amountsOf: (variation: VariationEntry, index: number) => FormFields,
) {
  const fields = variations.map((variation, i): FormFields => {
    const {name, instant, tenMinutes, image, voucher} = variation
    const newPictures = image.map(slot => slot.file).filter(isNewPick)
    const codesField = `variationinstantvouchers[${i}]`
    return {
      [`variationname[${i}]`]: '0',
      [`variationother[${i}]`]: name,
      ...amountsOf(variation, i),
      [`variationvoucherstatus[${i}]`]: bit(instant),
      [`variationinstantstatus[${i}]`]: bit(instant),
      [`variationtenminstatus[${i}]`]: bit(tenMinutes),
      ...numbered(`foto_produk[${i}]`, newPictures.map(uploadOf)),
      ...(voucher.length > 0 ? numbered(codesField, voucher) : {[codesField]: ''}),
    }
  })
  return Object.fromEntries(fields.flatMap(each => Object.entries(each)))
}

export const addFields = (draft: CompleteDraft): FormFields => ({
  ...productFields(draft),
  ...variationFields(draft.variations, ({price, stock}, i) => ({
    [`variationprice[${i}]`]: price,
    [`variationstock[${i}]`]: stock,
  })),
})

export const updateFields = (draft: CompleteDraft): FormFields => ({
  productid: draft.productId,
  ...productFields(draft),
  preorder: '0',
  status: '1',
  ...variationFields(draft.variations, ({price, stock}, i) => ({
    [`variationprice[${i}]`]: Number(price),
    [`variationstock[${i}]`]: Number(stock),
    [`variationgrosirmin[${i}]`]: null,
    [`variationgrosir[${i}]`]: null,
  })),
  ...numbered('deletedimage', draft.deletedImages),
})
