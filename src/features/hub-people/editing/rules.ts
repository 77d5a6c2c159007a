import {hashKey} from '@tanstack/react-query'

import {dateStringToDate, dayOf} from '@/core/format/dates'
import {isNewPick, type FormPicture} from '@/core/format/files'
import {asTyped} from '@/core/format/text'
import {isURLValid} from '@/core/format/url'
import type {HubMemberProfile} from '@/core/member/types'
import {filledLinks, linksProblem, type SocialLinks} from '@/shared/profileForm/socialLinks'

/**
 * What the member saves: the newer profile page, the older one ("hub"), or only the favourite
 * games.
 */
export type SaveType = 'profile' | 'hub' | 'gamefav'

/** A hub profile that is being edited, or only the edited fields of one. */
export type HubProfileForm = Partial<
  Omit<HubMemberProfile, 'member_photo' | 'member_cover' | 'social_media'>
> & {member_photo?: FormPicture; member_cover?: FormPicture; social_media?: SocialLinks}

/** The form with the member's edits. An edited social link leaves the others as they are. */
export const withEdits = (
  form: HubProfileForm | null | undefined,
  edits: HubProfileForm | undefined,
): HubProfileForm => ({
  ...form,
  ...edits,
  social_media: {...form?.social_media, ...edits?.social_media},
})

/** Why the form can't be sent, or undefined. Everything else is checked by the server. */
export function saveProblem(type: SaveType, form: HubProfileForm) {
  if (type === 'profile') return linksProblem(form.social_media)
  if (!form.member_fav_games?.length) return 'Game Favorit tidak boleh kosong'
  if (type === 'hub' && form.member_website && !isURLValid(form.member_website)) {
    return 'Link website tidak valid'
  }
}

export const privacyFlag = (form: HubProfileForm) => (Number(form.member_private) > 0 ? '1' : '0')

/** The fields that a save changes. The form's follower counts may be outdated, and are left out. */
export const sentFields = (form: HubProfileForm) => ({
  member_name: form.member_name,
  member_username: form.member_username,
  member_biodata: form.member_biodata,
  member_birth_date: form.member_birth_date,
  member_country: form.member_country,
  member_city_id: form.member_city_id,
  member_website: form.member_website,
  member_private: privacyFlag(form),
  member_fav_games: form.member_fav_games ?? [],
  social_media: Object.fromEntries(filledLinks(form.social_media)),
})

/**
 * Whether the server has saved the edits. A new picture counts as saved when its URL has changed.
 */
export function hasStored(
  stored: HubMemberProfile,
  edits: HubProfileForm,
  before: HubMemberProfile | null,
) {
  const [sent, kept] = [withEdits(before, edits), stored].map(comparable)
  const arePicturesNew = (['member_photo', 'member_cover'] as const).every(
    name => !isNewPick(edits[name]) || stored[name] !== before?.[name],
  )
  return arePicturesNew && hashKey([sent]) === hashKey([kept])
}

function comparable(form: HubProfileForm) {
  const {member_fav_games: games, ...fields} = sentFields(form)
  const texts = Object.entries(fields).map(([name, value]) => [
    name,
    typeof value === 'string' ? asTyped(value) : (value ?? ''),
  ])
  return [texts, games.map(game => game.game_id)]
}

/** Null for a text that is no birthday, such as "00-00-0000". */
export function birthDateOf({member_birth_date}: HubProfileForm) {
  const day = dayOf(dateStringToDate(`${member_birth_date} 00:00:00`))
  return day >= '1900' ? day : null
}
