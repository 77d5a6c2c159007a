/*
 * Reads and updates the settings of a seller's store. Both routes take the store object from
 * `ownStore`, and the update alters that object in place, so there is no separate save step. The
 * update collects its form fields first, then checks name and slug, and assigns to the store last,
 * so a request that is refused on the way leaves the store unchanged.
 */
import type {Store} from '../catalogue/model.ts'
import {addressOf, createArea} from '../frame/area.ts'
import {ok} from '../frame/envelope.ts'
import {openForm} from '../frame/lists.ts'
import {oneOf} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {keepPicture} from '../media/uploads.ts'
import {ownStore} from '../seller-products/shelf.ts'
import {checkStoreName, checkStoreSlug} from './registration/availability.ts'

export const sellerStoreRoutes = createArea()

/**
 * These names are response keys and also form field names: `instagram` is read from
 * `sosmed[instagram]`.
 */
const NETWORKS = ['website', 'instagram', 'telegram', 'facebook']

sellerStoreRoutes.get('/store/profile', c => {
  const store = ownStore(c)
  return ok(c, {
    store_id: store.id,
    store_name: store.name,
    store_url: store.slug,
    store_base_url: addressOf(c, '/market/store/'),
    store_slogan: store.slogan,
    store_address: store.address,
    store_phone: requireMember(c).phone,
    store_photo: addressOf(c, store.logo),
    store_cover: addressOf(c, store.cover),
    store_status_code: store.isOpen ? '1' : '0',
    store_change_status: '0',
    social_media: Object.fromEntries(NETWORKS.map(name => [name, store.links?.[name] ?? ''])),
  })
})

sellerStoreRoutes.post('/store/profile/update', c => {
  const store = ownStore(c)
  const form = openForm(c)
  // Holds just the fields that a request may leave out. A key that is absent here keeps its saved
  // value in the final assign.
  const changes: Partial<Store> = {}
  const [slug, name] = [form.text('urltoko'), form.text('name').trim()]
  const [slogan, address] = [form.text('slogantoko'), form.text('address')]
  const isOpen = oneOf({status: form.text('status')}, 'status', ['0', '1']) === '1'
  const links = NETWORKS.map(name => [name, form.optionalText(`sosmed[${name}]`)] as const)
  const [photo, cover] = [form.optionalFile('photo'), form.optionalFile('cover')]
  // The app also sends the phone number, which belongs to the member and is not changed here.
  form.optionalText('phone')
  form.finish()

  // Both checks run before the pictures, so that a refused name or slug stops the request before a
  // picture is kept.
  checkStoreName(c.var.state, name, store.id)
  checkStoreSlug(c.var.state, slug, store.id)
  if (photo) changes.logo = keepPicture(c, photo)
  if (cover) changes.cover = keepPicture(c, cover)
  // The classic settings screen sends no links. The saved links must then stay.
  if (links.some(([, link]) => link)) {
    // One filled link rewrites all four: if only `instagram` has a value, the other three become
    // empty strings.
    changes.links = Object.fromEntries(links.map(([name, link]) => [name, link ?? '']))
  }
  Object.assign(store, {slug, name, slogan, address, isOpen, ...changes})
  return ok(c, null, 'Profil toko berhasil diperbarui')
})
