import type {FormPicture} from '@/core/format/files'
import {cleanText} from '@/core/format/text'
import type {OwnStoreProfile} from '@/core/member/types'
import type {SocialLinks} from '@/shared/profileForm/socialLinks'

/** The store's profile while it is edited. */
export type StoreForm = Omit<OwnStoreProfile, 'store_photo' | 'store_cover' | 'social_media'> & {
  store_photo?: FormPicture
  store_cover?: FormPicture
  social_media?: SocialLinks
}

/** A status that could not be read must not close the store with the next save. */
export const isOpen = (form: StoreForm) => form.store_status_code !== '0'

export const cleanSlug = (typed: string) => cleanText(typed).replace(/\s/g, '')
