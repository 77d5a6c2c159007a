import {apiClient} from '@/core/api/clients'
import {STORE_PROFILE_UPDATE, STORE_SLUG_VALIDATION} from '@/core/api/endpoints'
import type {FormFields} from '@/core/api/requestParts'
import {send} from '@/core/api/send'
import {composeImageMeta} from '@/core/format/files'
import {linkFields} from '@/shared/profileForm/socialLinks'

import {isOpen, type StoreForm} from './rules'

/**
 * Asks the server whether a store's URL is free. The URL that the store `storeId` already has
 * counts as free.
 */
export const checkStoreSlug = ({storeId = '', slug}: {storeId?: string; slug: string}) =>
  send(apiClient, {path: STORE_SLUG_VALIDATION, form: {id: storeId, slug}, onFailure: 'serverBody'})

export function updateStore(form: StoreForm) {
  return postStoreProfile(form, {
    phone: form.store_phone,
    status: statusOf(form),
    ...linkFields(form.social_media),
  })
}

/** The classic form has no fields for the phone and the links, and doesn't send them. */
export const updateStoreLegacy = (form: StoreForm) =>
  postStoreProfile(form, {status: statusOf(form)})

const statusOf = (form: StoreForm) => (isOpen(form) ? 1 : 0)

function postStoreProfile(form: StoreForm, ownFields: FormFields) {
  const photo = composeImageMeta(form.store_photo)
  const cover = composeImageMeta(form.store_cover)

  return send(apiClient, {
    path: STORE_PROFILE_UPDATE,
    form: {
      urltoko: form.store_url,
      slogantoko: form.store_slogan,
      name: form.store_name,
      address: form.store_address,
      ...ownFields,
      ...(photo && {photo}),
      ...(cover && {cover}),
    },
    onFailure: 'serverBody',
  })
}
