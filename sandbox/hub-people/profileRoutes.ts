/*
 * Shows profiles, searches members, lists places and saves the profile form. Profile data lives in
 * two spots: name, pictures and birth date on the account, and website, links, privacy and games
 * in the hub's own record. An update reads the whole form first, then checks it, and changes the
 * state last.
 */
import {createArea, type Call} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {openForm} from '../frame/lists.ts'
import {pageOf} from '../frame/paging.ts'
import {oneOf, readQuery, readUrlEncoded} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {keepPicture} from '../media/uploads.ts'
import {checkFavourites} from './games.ts'
import {matchesSearch, containsSearch, knownMember} from './lookUp.ts'
import {CITIES_BY_COUNTRY} from './places.ts'
import {LINK_NAMES} from './state.ts'
import {changeUsername, checkUsername} from './usernames.ts'
import {hubProfile, memberRow} from './views.ts'

export const hubProfileRoutes = createArea()

hubProfileRoutes.get('/feed/profile', c => {
  const member = requireMember(c)
  return ok(c, hubProfile(c, member, member))
})

hubProfileRoutes.get('/memberprofile', c => {
  const viewer = requireMember(c)
  const {id} = readQuery(c, ['id'])
  // An empty id shows the viewer's own profile; an unknown one is refused.
  return ok(c, hubProfile(c, viewer, knownMember(c.var.state, id || viewer.id)))
})

hubProfileRoutes.get('/member/search', c => {
  requireMember(c)
  const query = readQuery(c, ['page', 'limit', 'search', 'is_username'])
  // With 'true' just the username is searched, otherwise the name too.
  const byUsername = oneOf(query, 'is_username', ['true', 'false']) === 'true'
  const found = c.var.state.account.members.filter(member =>
    byUsername
      ? containsSearch(member.username, query.search)
      : matchesSearch(member, query.search),
  )
  return ok(
    c,
    pageOf(found, query).map(member => memberRow(c, member)),
  )
})

hubProfileRoutes.get('/social/country', c => {
  requireMember(c)
  return ok(c, [...CITIES_BY_COUNTRY.keys()])
})

hubProfileRoutes.post('/social/country/city', c => {
  requireMember(c)
  // An unknown country gives an empty list, not a refusal.
  return ok(c, CITIES_BY_COUNTRY.get(readUrlEncoded(c, ['country']).country) ?? [])
})

hubProfileRoutes.post('/feed/profile/update', c => {
  const {state} = c.var
  const member = requireMember(c)
  const {account, hub, username, photo, cover} = readProfileForm(c)
  // All these checks come before pictures are kept and fields assigned, so a refusal here leaves
  // the profile as it was.
  checkAccount(account)
  checkUsername(state, member, username)
  checkFavourites(hub.gameIds)

  // A form without a new photo or cover keeps the current one.
  Object.assign(member, account, {
    photo: photo ? keepPicture(c, photo) : member.photo,
    cover: cover ? keepPicture(c, cover) : member.cover,
  })
  // The username isn't part of `account`, so that it changes only through this call.
  changeUsername(state, member, username)
  Object.assign(state.hubPeople.of(member.id), hub)
  return ok(c, hubProfile(c, member, member), 'Profil berhasil diperbarui')
})

function readProfileForm(c: Call) {
  const form = openForm(c)
  // Wrapped in an object because `oneOf` takes a set of fields and the name of one.
  const privacy = {private_account: form.text('private_account')}
  // Each link has its own form field, with the link's name in brackets. The pairs become an object
  // below.
  const links = LINK_NAMES.map(name => [name, form.optionalText(`sosmed[${name}]`)] as const)
  const profile = {
    username: form.text('username'),
    photo: form.optionalFile('photo'),
    cover: form.optionalFile('cover'),
    account: {
      name: form.text('name').trim(),
      bio: form.text('biodata'),
      birthDate: form.text('birthdate'),
      country: form.text('country'),
      city: form.text('city'),
    },
    hub: {
      website: form.text('website'),
      isPrivate: oneOf(privacy, 'private_account', ['0', '1']) === '1',
      links: Object.fromEntries(links),
      gameIds: form.texts('fav_games'),
    },
  }
  // Has to follow the last read of a field.
  form.finish()
  return profile
}

type Account = ReturnType<typeof readProfileForm>['account']

function checkAccount({name, birthDate, country, city}: Account) {
  if (name === '') refuse('Nama wajib diisi')
  // An empty birth date is accepted. Otherwise the digits and dashes must have this shape.
  if (!/^(\d\d-\d\d-\d{4})?$/.test(birthDate)) refuse('Field "birthdate" must be DD-MM-YYYY', 400)
  if (country && !CITIES_BY_COUNTRY.has(country)) refuse('Negara tidak ditemukan')
  // A city needs its country: with the country left empty no cities are found, so any city is
  // refused.
  if (city && !CITIES_BY_COUNTRY.get(country)?.includes(city)) refuse('Kota tidak ditemukan')
}
