/*
 * Takes a member through the steps of opening a store: get a code by e-mail, confirm it, enter a
 * bank account, and create the store. Progress is kept in the member's registration, which
 * `registrationOf` returns as the stored object, so what one step writes is there for the next.
 * The steps call `applicant`, which turns away members who already have a store. The name and URL
 * checks can also be requested on their own, and store owners may use them too.
 */
import {BANKS} from '../../balance/withdrawals/banks.ts'
import {createArea, type Call} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {randomDigits} from '../../frame/random.ts'
import {oneOf, readMultipart, readMultipartWithFiles} from '../../frame/read.ts'
import {requireMember} from '../../frame/session.ts'
import {keepPicture} from '../../media/uploads.ts'
import {ownStore} from '../../seller-products/shelf.ts'
import {storeOf} from '../ownership.ts'
import {checkStoreName, checkStoreSlug} from './availability.ts'
import {payoutAccountOf, registrationOf} from './state.ts'

export const registrationRoutes = createArea()

registrationRoutes.get('/store/verification/indexes', c => {
  const {member, registration} = applicant(c)
  // A new request overwrites the earlier code, so only the latest e-mail counts.
  registration.code = randomDigits(4)
  c.var.services.sendMail({
    to: member.email,
    subject: 'Kode OTP buka toko',
    text: `Kode OTP untuk membuka tokomu: ${registration.code}`,
  })
  return ok(c, null, 'Kode OTP telah dikirim')
})

registrationRoutes.post('/store/verification/verif', c => {
  const {registration} = applicant(c)
  // Before a code is requested, and after one is used, the stored code is undefined, which no
  // posted text equals.
  if (readMultipart(c, ['otp']).otp !== registration.code) refuse('Kode OTP tidak sesuai')
  registration.code = undefined
  registration.isVerified = true
  return ok(c, null, 'Verifikasi berhasil')
})

registrationRoutes.post('/store/dashboard/verifrekening', c => {
  const {registration} = applicant(c)
  const fields = readMultipart(c, ['namabank', 'pemilikrekening', 'nomorrekening'])
  const {pemilikrekening: holder, nomorrekening: number} = fields
  if (!registration.isVerified) refuse('Verifikasi kode OTP terlebih dahulu')
  const bank = BANKS.find(({id}) => id === fields.namabank) ?? refuse('Bank tidak ditemukan')
  // The number stays text, so leading zeros survive. It must have 6 to 20 digits, without spaces
  // or dashes.
  if (!holder.trim() || !/^\d{6,20}$/.test(number)) refuse('Nomor rekening tidak valid')
  registration.payoutAccount = {bankName: bank.name, holder, number}
  return ok(c, null, 'Rekening berhasil diverifikasi')
})

registrationRoutes.post('/store/profile/namevalidation', c => {
  // A member without a store is allowed here: the id is then undefined, and the name is compared
  // with those of all stores.
  const store = storeOf(c.var.state, requireMember(c))
  checkStoreName(c.var.state, readMultipart(c, ['name']).name, store?.id)
  return ok(c, null, 'Nama toko tersedia')
})

registrationRoutes.post('/store/profile/slugvalidation', c => {
  requireMember(c)
  const {slug, id} = readMultipart(c, ['slug'], ['id'])
  // The id exempts a store from the comparison, so it must be the caller's own. Without an id,
  // even the caller's present URL counts as taken.
  if (id !== undefined && id !== ownStore(c).id) refuse('Toko tidak ditemukan')
  checkStoreSlug(c.var.state, slug, id)
  return ok(c, null, 'URL toko tersedia')
})

registrationRoutes.post('/store/profile/add', c => {
  const {state} = c.var
  const {member, registration} = applicant(c)
  const texts = ['urltoko', 'name', 'address', 'status'] as const
  const fields = readMultipartWithFiles(c, texts, ['photo', 'cover'])
  const isOpen = oneOf(fields, 'status', ['0', '1']) === '1'
  // An account is only saved once the code was confirmed, so this check covers that step as well.
  if (!registration.payoutAccount) refuse('Verifikasi rekening terlebih dahulu')
  // Another store may have taken the name or URL since the form had them checked, so both are
  // checked again right before saving.
  checkStoreName(state, fields.name)
  checkStoreSlug(state, fields.urltoko)

  const id = String(1 + state.catalogue.stores.size)
  state.catalogue.stores.set(id, {
    id,
    slug: fields.urltoko,
    name: fields.name.trim(),
    slogan: '',
    address: fields.address,
    art: {emblem: 'shopping-bags', tone: 'violet'},
    logo: keepPicture(c, fields.photo ?? refuse('Logo toko wajib diisi')),
    cover: fields.cover ? keepPicture(c, fields.cover) : '/assets/img/user-banner.png',
    ownerId: member.id,
    isOpen,
  })
  return ok(c, null, 'Toko berhasil dibuat')
})

// The registration is still read after the store has opened, since it holds the payout account.
// Don't clear it when a store is created.
registrationRoutes.get('/store/profile/rekening', c => {
  ownStore(c)
  const {bankName, holder, number} = payoutAccountOf(c.var.state, requireMember(c))
  return ok(c, {rekening_bank: bankName, rekening_number: number, rekening_nama: holder})
})

/** The member who sent the request. Refuses a member who already has a store. */
function applicant(c: Call) {
  const member = requireMember(c)
  if (storeOf(c.var.state, member)) refuse('Kamu sudah memiliki toko')
  return {member, registration: registrationOf(c.var.state, member)}
}
