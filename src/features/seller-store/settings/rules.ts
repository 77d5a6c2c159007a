import {isNewPick, type FormPicture} from '@/core/format/files'
import {isSameText} from '@/core/format/text'
import type {OwnStoreProfile} from '@/core/member/types'
import {filledLinks, type SocialLinks} from '@/shared/profileForm/socialLinks'

export type StoreForm = Omit<OwnStoreProfile, 'store_photo' | 'store_cover' | 'social_media'> & {
  store_photo?: FormPicture
  store_cover?: FormPicture
  social_media?: SocialLinks
}

/** A missing status counts as open, so that saving another change doesn't close the store. */
export const isOpen = ({store_status_code: code}: StoreForm) => !code || code === '1'

/**
 * The fields of the store's profile that are not plain texts, and the base URL, which no form
 * changes.
 */
type OtherField =
  'store_photo' | 'store_cover' | 'social_media' | 'store_status_code' | 'store_base_url'

type TextField = Exclude<keyof StoreForm, OtherField>

/**
 * The texts that `isStored` compares with the saved profile. `Record` makes sure that none is
 * missing.
 */
const TEXTS: Record<TextField, true> = {
  store_name: true,
  store_url: true,
  store_slogan: true,
  store_address: true,
  store_phone: true,
}

/** Whether the server already has what the form contains. */
export const isStored = (form: StoreForm, store: OwnStoreProfile) =>
  (Object.keys(TEXTS) as TextField[]).every(name => isSameText(form[name], store[name])) &&
  isOpen(form) === isOpen(store) &&
  String(filledLinks(form.social_media)) === String(filledLinks(store.social_media)) &&
  // A newly picked picture counts as unsaved, since the app can't tell whether it was uploaded.
  !isNewPick(form.store_photo) &&
  !isNewPick(form.store_cover)
