/*
 * Turns a member into the fields of a profile answer. The account's record extends the fields
 * shared with the hub, and looks up the member's store on each call, so a new store shows in the
 * next answer.
 */
import {addressOf, type Call} from '../frame/area.ts'
import {storeOf} from '../seller-store/ownership.ts'
import type {Member} from './member.ts'

export const categoryOf = (member: Member) => (member.isVerified ? 'Verified User' : 'User')

/**
 * Derived from the id, so it stays the same for a member: id 7 gives
 * `00000000-0000-4000-8000-000000000007`.
 */
export const uuidOf = (member: Member) => `00000000-0000-4000-8000-${member.id.padStart(12, '0')}`

/** The fields that a member's account profile and hub profile have in common. */
export const memberFields = (c: Call, member: Member) => ({
  member_id: member.id,
  member_name: member.name,
  member_username: member.username,
  member_email: member.email,
  member_phone: member.phone,
  member_photo: addressOf(c, member.photo),
  member_cover: addressOf(c, member.cover),
  member_category: categoryOf(member),
  member_birth_date: member.birthDate,
  member_country: member.country,
  member_city_id: member.city,
  had_onboarding: member.hadOnboarding ? '1' : '0',
  store_status: storeOf(c.var.state, member) ? 'Punya toko' : '',
})

/**
 * Tells whether there is a PIN, but not the PIN itself. Without a store, `store_id` is empty.
 */
export const profileRecord = (c: Call, member: Member) => ({
  ...memberFields(c, member),
  member_code: member.memberCode,
  member_uuid: uuidOf(member),
  member_gender: member.gender,
  member_address: member.address,
  member_status: '1',
  member_status_text: 'Aktif',
  pin_activated: member.pin !== undefined,
  store_id: storeOf(c.var.state, member)?.id ?? '',
})
