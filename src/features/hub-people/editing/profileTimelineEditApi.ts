/*
 * Requests behind the profile editor: one sends the complete profile, the other two load the
 * countries and the cities of one country. The profile request flattens the form into the server's
 * own field names, with social links and favourite games spread in as further fields.
 */
import {apiClient} from '@/core/api/clients'
import {
  TIMELINE_GET_CITY,
  TIMELINE_GET_COUNTRY,
  TIMELINE_UPDATE_PROFILE,
} from '@/core/api/endpoints'
import {asList} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {each, id, list, record, text} from '@/core/api/shape'
import {composeImageMeta} from '@/core/format/files'
import {linkFields} from '@/shared/profileForm/socialLinks'

import {gameFields} from '../games/gamesApi'
import {privacyFlag, type HubProfileForm} from './rules'

/**
 * Pass the whole form: the server deletes texts that are missing. Pictures are sent only if they
 * are new.
 */
export function updateProfileTimeline(form: HubProfileForm) {
  // If there is no picture to send, the falsy result adds no key when it is spread below.
  const photo = composeImageMeta(form.member_photo)
  const cover = composeImageMeta(form.member_cover)

  // Gaps in the form are sent as values, not skipped: without `member_private` the flag becomes
  // '0', and without `member_fav_games` an empty list is sent. A form with only the edited fields
  // would therefore change both.
  return send(apiClient, {
    path: TIMELINE_UPDATE_PROFILE,
    form: {
      name: form.member_name,
      username: form.member_username,
      biodata: form.member_biodata,
      birthdate: form.member_birth_date,
      country: form.member_country,
      city: form.member_city_id,
      website: form.member_website,
      ...(photo && {photo}),
      ...(cover && {cover}),
      private_account: privacyFlag(form),
      ...linkFields(form.social_media),
      ...gameFields(form.member_fav_games ?? []),
    },
    onFailure: 'outcome',
    expects: record(each(text, 'member_photo', 'member_cover')),
  })
}

export const getCountry = () => send(apiClient, {path: TIMELINE_GET_COUNTRY, expects: list(id)})

export const postCity = async ({country}: {country: string}) =>
  asList(await send(apiClient, {path: TIMELINE_GET_CITY, urlEncoded: {country}, expects: list(id)}))
