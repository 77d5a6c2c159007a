import {isNewPick, type FormPicture} from '@/core/format/files'
import {cleanText, isSameText} from '@/core/format/text'
import type {OwnStoreProfile} from '@/core/member/types'
import {filledLinks, type SocialLinks} from '@/shared/profileForm/socialLinks'

/** The store's profile while it is edited. */
export type StoreForm = Omit<OwnStoreProfile, 'store_photo' | 'store_cover' | 'social_media'> & {
  store_photo?: FormPicture
  store_cover?: FormPicture
  social_media?: SocialLinks
}

/** A status that could not be read must not close the store with the next save. */
export const isOpen = ({store_status_code: code}: StoreForm) => !code || code === '1'

export const cleanSlug = (typed: string) => cleanText(typed).replace(/\s/g, '')

const TEXTS = ['store_name', 'store_url', 'store_slogan', 'store_address', 'store_phone'] as const

/** Whether the server has the store as the form wants it. Of a new picture nobody can tell. */
export const isStored = (form: StoreForm, store: OwnStoreProfile) =>
  TEXTS.every(name => isSameText(form[name], store[name])) &&
  isOpen(form) === isOpen(store) &&
  String(filledLinks(form.social_media)) === String(filledLinks(store.social_media)) &&
  !isNewPick(form.store_photo) &&
  !isNewPick(form.store_cover)
