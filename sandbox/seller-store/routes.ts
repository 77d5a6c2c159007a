import {addressOf, createArea} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {requireMember} from '../frame/session.ts'
import {storeOf} from './ownership.ts'

export const sellerStoreRoutes = createArea()

sellerStoreRoutes.get('/store/profile', c => {
  const member = requireMember(c)
  const store = storeOf(c.var.state, member) ?? refuse('Anda belum memiliki toko')
  return ok(c, {
    store_id: store.id,
    store_name: store.name,
    store_url: store.slug,
    store_base_url: addressOf(c, '/market/store/'),
    store_slogan: store.slogan,
    store_address: store.address,
    store_phone: member.phone,
    store_photo: addressOf(c, store.logo),
    store_cover: addressOf(c, store.cover),
    store_status_code: '1',
    store_change_status: '0',
    social_media: {website: '', instagram: '', telegram: '', facebook: ''},
  })
})
