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

export const isOpen = (form: StoreForm) => form.store_status_code === '1'

export const cleanSlug = (typed: string) => cleanText(typed).replace(/\s/g, '')
