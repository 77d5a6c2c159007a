/*
 * Drives both store settings forms through the rendered app against a sandbox server, and judges
 * them by the texts on screen and by the bodies of the update requests. A usual test changes the
 * seller's row in the sandbox, signs in, opens a form, types and saves. Failures and held answers
 * are set up just before the step whose request should meet them, because a limited one is used up
 * by the first request to its path. Held answers let a test act while a load or a save is still
 * running, and `release` then lets it end.
 */
import {fireEvent, screen, waitFor, within} from '@testing-library/react-native'
import {launchImageLibraryAsync} from 'expo-image-picker'

import {
  PROFILE,
  STORE_PROFILE,
  STORE_PROFILE_UPDATE,
  STORE_SLUG_VALIDATION,
} from '@/core/api/endpoints'
import {aStoreProfileByToken} from '@/core/member/cells'
import {openRoute, pushRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {answersDrawn} from '@/testing/settle'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {rowOf} from '../../../../sandbox/catalogue/model.ts'

const sandbox = setUpSandbox()
jest.setTimeout(60_000)

type Form = 'MarketplaceSetting' | 'SellerSetting'

/** With the text of their save buttons. */
const BOTH_FORMS: [Form, string][] = [
  ['MarketplaceSetting', 'Simpan'],
  ['SellerSetting', 'Simpan Perubahan'],
]

const INSTAGRAM = 'Masukkan URL Profil Instagram Anda'
const NOT_SAVED = /^Perubahan tokomu belum disimpan\./
const MAYBE_NOT_SAVED = /^Perubahan tokomu mungkin belum disimpan\./
/**
 * Testing Library's queries can skip elements that are hidden from accessibility, and this option
 * includes them.
 */
const HIDDEN = {includeHiddenElements: true}
const WEBSITE = 'Masukkan URL Situs Web Anda'

/**
 * Looks the row up on each call. A test that changes it after the form has loaded plays the part
 * of another device.
 */
const ownStore = () => rowOf(sandbox.state.catalogue.stores, '1')
/**
 * Holds the saves that were sent, also those whose answer was lost, so an empty list proves that
 * nothing was posted.
 */
const updates = () => sandbox.requestsTo(STORE_PROFILE_UPDATE).map(request => request.body)
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
const type = async (label: string | RegExp, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text)
const hasLeft = (form: Form) => waitFor(() => expect(currentRoute().name).not.toBe(form))

/**
 * Waits for the store profile that the app loads at its start. Otherwise that load could use up a
 * failure with `times: 1` that is meant for the form's own load.
 */
async function startAsSeller() {
  await renderApp({as: 'seller'})
  await waitFor(() => expect(readCell(aStoreProfileByToken)).not.toBeNull())
}

async function open(form: Form) {
  await startAsSeller()
  await perform(() => openRoute(form))
}

/**
 * Answers one opening of the image picker, so it has to be called before each press that opens it.
 */
function galleryGives(fileName: string, mimeType = 'image/jpeg') {
  const asset = {uri: 'content://media/7', fileName, mimeType, width: 80, height: 80, fileSize: 9}
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({canceled: false, assets: [asset]})
}

test.each<Form>(['MarketplaceSetting', 'SellerSetting'])(
  '%s has nothing to save until its own load has succeeded',
  async form => {
    await startAsSeller()
    // Fails one request, so the retry further down gets through.
    sandbox.fail({path: STORE_PROFILE, status: 500, times: 1})
    await perform(() => openRoute(form))
    await screen.findByText('Coba Lagi')
    // The cell still holds the profile from the start of the app, as checked below, yet the form
    // shows no field: it waits for its own load.
    expect(screen.queryByLabelText('Deskripsi Toko')).toBeNull()
    expect(screen.queryByRole('button', {name: /^Simpan/, disabled: false})).toBeNull()
    expect(readCell(aStoreProfileByToken)).not.toBeNull()

    await press('Coba Lagi')
    await screen.findByDisplayValue(ownStore().slogan)
  },
)

test.each(BOTH_FORMS)(
  '%s opens no field early, saves once, and tells the outcome after Back',
  async (form, label) => {
    // The Marketplace form refuses to save a store without a link, so the row gets one before the
    // form loads it.
    ownStore().links = {instagram: 'lama'}
    await startAsSeller()
    const load = sandbox.fail({path: STORE_PROFILE, hold: true, times: 1})
    await perform(() => openRoute(form))
    // The first request came from the start of the app, the second is the form's, which is now
    // held.
    await waitFor(() => expect(sandbox.requestsTo(STORE_PROFILE)).toHaveLength(2))
    expect(screen.queryByLabelText('Deskripsi Toko')).toBeNull()
    load.release()
    await type('Deskripsi Toko', 'Baru')

    const save = sandbox.fail({path: STORE_PROFILE_UPDATE, hold: true})
    await fireEvent.press(screen.getByRole('button', {name: label}))
    // The second press comes while the first save is running and must not post again, hence the
    // single update counted below.
    await fireEvent.press(screen.getByRole('button', {name: label}))
    // Typed after the press, so it isn't part of the running save. The reopened form shows 'Baru',
    // the text that was sent.
    await type('Deskripsi Toko', 'Terlambat')
    await pressBackKey()
    await hasLeft(form)
    await perform(() => openRoute('Cart'))
    await perform(() => openRoute(form))
    // The load of the reopened form first waits for the running save to end. Without that it could
    // show the profile from before the save.
    expect(screen.queryByLabelText('Deskripsi Toko')).toBeNull()
    save.release()
    await screen.findByText('Profil toko berhasil diperbarui')
    await screen.findByDisplayValue('Baru')
    expect(updates()).toHaveLength(1)
    // The save began on a screen that is gone. Its end must not close the newer form, so Back
    // still finds this form on top of the cart.
    await pressBackKey()
    await routeOpens('Cart')
  },
)

test.each(BOTH_FORMS)(
  '%s leaves no filled form behind when its save ends under another screen',
  async (form, label) => {
    ownStore().links = {instagram: 'lama'}
    await open(form)
    await type('Deskripsi Toko', 'Baru')
    const save = sandbox.fail({path: STORE_PROFILE_UPDATE, hold: true})
    await fireEvent.press(screen.getByRole('button', {name: label}))
    // Puts the cart on top and keeps the form beneath it, unlike Back, which closes the form.
    await perform(() => pushRoute('Cart'))
    save.release()
    await screen.findByText('Profil toko berhasil diperbarui')
    expect(currentRoute().name).toBe('Cart')

    await pressBackKey()
    // The classic form reports its result in a dialog, which has to be confirmed before the form
    // is left.
    if (form === 'SellerSetting') await press('OK')
    await hasLeft(form)
  },
)

test.each(BOTH_FORMS)(
  '%s leaves a store closed that was closed on another device',
  async (form, label) => {
    ownStore().links = {instagram: 'lama'}
    await open(form)
    await type('Deskripsi Toko', 'Baru')
    // The form loaded while the store was open, so its own copy is now out of date.
    ownStore().isOpen = false
    // Hits the load that a save does before it posts. Without the newest profile nothing may be
    // sent, as the old copy would open the store again.
    sandbox.fail({path: STORE_PROFILE, status: 500, times: 1})
    await press(label)
    await screen.findByText(NOT_SAVED)
    expect(updates()).toEqual([])

    await pauseBeforeNextPress()
    await press(label)
    // This time the load succeeds: the status '0' comes from the server's newest profile, and the
    // slogan from the seller's edits.
    await waitFor(() => expect(updates()).toMatchObject([{status: '0', slogantoko: 'Baru'}]))
  },
)

test.each(BOTH_FORMS)('%s says what was not done to a seller who has left', async (form, label) => {
  ownStore().links = {instagram: 'lama'}
  await open(form)
  await type('Deskripsi Toko', 'Baru')
  // A refusal by the server, whose message is added to the sentence that the changes were not
  // saved.
  const body = {status: false, message: 'Server sibuk'}
  const save = sandbox.fail({path: STORE_PROFILE_UPDATE, hold: true, body})
  await fireEvent.press(screen.getByRole('button', {name: label}))
  await pressBackKey()
  await hasLeft(form)
  save.release()
  await screen.findByText('Perubahan tokomu belum disimpan. Server sibuk')
})

describe('the store info', () => {
  test.each([
    [true, '1'],
    [false, '0'],
  ])('is saved without opening or closing the store (open: %s)', async (isOpen, status) => {
    // The slogan has an emoji and isn't edited here, so it has to come back unchanged, while typed
    // text is cleaned.
    Object.assign(ownStore(), {isOpen, slogan: 'Murah 🔥', links: {telegram: 't.me/lama'}})
    const {name} = ownStore()
    await open('MarketplaceSetting')
    await screen.findByLabelText('Alamat Toko')
    expect(screen.getByRole('button', {name: 'Simpan'})).toBeDisabled()

    // The field drops the spaces, the dash and the emoji, which leaves 'tokobaru'.
    await type(/^URL Toko/, 'toko – baru🔥')
    // The long dash becomes a hyphen at once, but the emoji and the last space stay in the field
    // and are missing only from the saved address, 'Jl. Baru 5-7'.
    await type('Alamat Toko', 'Jl. Baru 5–7 🏠 ')
    await type(INSTAGRAM, 'instagram.com/baru')
    // A link of blanks counts as removed, so the body below has no entry for Telegram.
    await type('Masukkan URL Profil Telegram Anda', ' ')
    expect(screen.getByDisplayValue('tokobaru')).toBeOnTheScreen()
    expect(screen.getByLabelText('Alamat Toko').props.value).toBe('Jl. Baru 5-7 🏠 ')
    await press('Simpan')

    await hasLeft('MarketplaceSetting')
    // Comparing the entries as lists also checks their order, and that no further field such as a
    // photo was sent.
    expect(updates().map(Object.entries)).toEqual([
      [
        ['urltoko', 'tokobaru'],
        ['slogantoko', 'Murah 🔥'],
        ['name', name],
        ['address', 'Jl. Baru 5-7'],
        ['phone', expect.any(String)],
        ['status', status],
        ['sosmed[instagram]', 'instagram.com/baru'],
      ],
    ])
    // The reload after a save isn't awaited by the save, so the cell may change after the screen
    // has closed.
    await waitFor(() => expect(readCell(aStoreProfileByToken)?.store_url).toBe('tokobaru'))
  })

  test('shows an address of several lines on one, and saves it as it was', async () => {
    ownStore().address = 'Jl. Anggrek No. 5\r\n17 Ilir'
    await open('MarketplaceSetting')
    const field = await screen.findByLabelText('Alamat Toko')
    expect(field).toHaveDisplayValue('Jl. Anggrek No. 5 17 Ilir')

    // Edits another field, so the address goes out as it was loaded, with its line break, and not
    // as the field displays it.
    await type(INSTAGRAM, 'baru')
    await press('Simpan')
    await hasLeft('MarketplaceSetting')
    expect(updates()).toMatchObject([{address: 'Jl. Anggrek No. 5\r\n17 Ilir'}])
  })

  test.each([
    [undefined, '1'],
    ['2', '0'],
  ])('with the status %p is saved as %p', async (store_status_code, status) => {
    const data = {store_url: 'toko', store_status_code}
    // Has no `times`, so the form's load and the one inside the save both get this profile. A
    // missing status counts as open, and '2' as closed.
    sandbox.fail({path: STORE_PROFILE, body: {status: true, data}})
    await open('MarketplaceSetting')
    await type(INSTAGRAM, 'baru')
    await press('Simpan')
    await waitFor(() => expect(updates()).toMatchObject([{status}]))
  })

  test('takes letters while a URL is checked, and no verdict on an earlier URL', async () => {
    await open('MarketplaceSetting')
    // Holds the first check, for a URL that another store has, until the field contains a
    // different one.
    const slow = sandbox.fail({path: STORE_SLUG_VALIDATION, hold: true, times: 1})
    await type(/^URL Toko/, 'hiu-diskon')
    await waitFor(() => expect(sandbox.requestsTo(STORE_SLUG_VALIDATION)).toHaveLength(1))
    await type(/^URL Toko/, 'hiu-diskon-2')
    slow.release()
    // Without this wait, the missing message below could just mean that the late verdict had not
    // been drawn yet.
    await answersDrawn(sandbox)
    expect(screen.getByDisplayValue('hiu-diskon-2')).toBeOnTheScreen()
    expect(screen.queryByText('URL Toko tidak tersedia')).toBeNull()

    // The same URL typed again does bring the message, so its absence above was not for want of a
    // verdict.
    await type(/^URL Toko/, 'hiu-diskon')
    await screen.findByText('URL Toko tidak tersedia')
  })

  test('needs a link, and a website that is an address', async () => {
    await open('MarketplaceSetting')
    // Any edit will do here: without one the save button is disabled.
    await type('Alamat Toko', 'Jl. Baru')
    await press('Simpan')
    await screen.findByText('Masukkan minimal 1 social media')
    await type(INSTAGRAM, 'baru')
    await type(WEBSITE, 'abc')
    await press('Simpan')
    await screen.findByText('Link website tidak valid')
    expect(updates()).toEqual([])
  })

  test('uploads a picked photo whatever its address, but no GIF', async () => {
    await open('MarketplaceSetting')
    await type(INSTAGRAM, 'baru')
    // The refused GIF was meant for the banner, which is why the update must have no `cover`.
    galleryGives('lucu.gif', 'image/gif')
    await press('Ganti Banner')
    await screen.findByText('Maaf, untuk saat ini format gif tidak didukung.')
    await press('OK')
    galleryGives('logo.jpg')
    const tile = screen.getByLabelText('Foto Profil Toko')
    await fireEvent.press(tile)
    const shownPhoto = () => within(tile).getAllByTestId('fastImageComponent', HIDDEN)[0]?.props
    // The address has no file extension, so the name and type in the upload have to come from the
    // picked asset.
    await waitFor(() => expect(JSON.stringify(shownPhoto()?.source)).toContain('content://media/7'))
    await press('Simpan')

    await hasLeft('MarketplaceSetting')
    expect(updates()[0]).toMatchObject({photo: {name: 'logo.jpg', type: 'image/jpeg'}})
    expect(updates()[0]).not.toHaveProperty('cover')
  })

  test('outlasts a look at the hours and a save without an answer', async () => {
    await sandbox.setSwitches({SETTING_OPERATIONAL: true})
    await open('MarketplaceSetting')
    await type(INSTAGRAM, 'baru')
    await press('Jam Operasional')
    await press('Senin')
    await press('Atur Jam Operasional')
    expect(screen.getAllByDisplayValue('--.--')).toHaveLength(2)

    // The connection breaks and the profile read afterwards lacks the edit, so the outcome stays
    // unknown and the form keeps its text.
    sandbox.fail({path: STORE_PROFILE_UPDATE, cut: true})
    await press('Simpan')
    await screen.findByText(MAYBE_NOT_SAVED)
    await press('Info Toko')
    expect(screen.getByDisplayValue('baru')).toBeOnTheScreen()
  })

  test('closes after a save that arrived without an answer', async () => {
    await open('MarketplaceSetting')
    await type(INSTAGRAM, 'baru')
    // With `afterWork` the server stores the edit before the answer is lost. The save finds it in
    // the profile it reads again and counts as successful.
    sandbox.fail({path: STORE_PROFILE_UPDATE, cut: true, afterWork: true})
    await press('Simpan')
    await hasLeft('MarketplaceSetting')
    expect(screen.queryByText(MAYBE_NOT_SAVED)).toBeNull()
  })

  test('waits for the profile before it says that there is no store', async () => {
    // Holds the profile, so that the app can't know yet whether the seller has a store.
    const profile = sandbox.fail({path: PROFILE, hold: true})
    await renderApp({as: 'seller'})
    await perform(() => openRoute('MarketplaceSetting'))
    await waitFor(() => expect(sandbox.requestsTo(PROFILE)).toHaveLength(2))
    expect(screen.queryByText('Kamu belum memiliki toko')).toBeNull()
    profile.release()
    await screen.findByText('Info Rekening')
  })
})

describe('the classic form', () => {
  test("closes the store under its own URL, also after a visit to another's page", async () => {
    const {slug, slogan, address} = ownStore()
    await open('SellerSetting')
    await type('Nama Toko', 'Toko Baru')
    await perform(() => pushRoute('Store', {slug: 'hiu-diskon'}))
    await screen.findAllByText('Hiu Diskon')
    // Returns to the form with its edits: the name typed before the visit is in the body below.
    await perform(() => openRoute('SellerSetting'))
    await routeOpens('SellerSetting')
    await fireEvent.press(screen.getByRole('switch'))
    await press('Simpan Perubahan')

    await screen.findByText('Berhasil Ubah Profil')
    // An exact match: the classic form must not send a phone or links, and the URL must be the
    // seller's own, not the visited store's.
    expect(updates()).toEqual([
      {urltoko: slug, slogantoko: slogan, name: 'Toko Baru', address, status: '0'},
    ])
    await press('OK')
    await hasLeft('SellerSetting')
  })

  test('stays filled after a lost reply, and shows a refusal in its dialog', async () => {
    await open('SellerSetting')
    await type('Nama Toko', 'Hiu Diskon')
    sandbox.fail({path: STORE_PROFILE_UPDATE, cut: true, times: 1})
    await press('Simpan Perubahan')
    await screen.findByText(MAYBE_NOT_SAVED)
    // Saves again without retyping. The name belongs to another store, so this time the server
    // answers with a refusal.
    await press('Simpan Perubahan')
    await screen.findByText('Gagal Ubah Profil')
    expect(screen.getByText(NOT_SAVED)).toBeOnTheScreen()
    expect(updates().map(body => body.name)).toEqual(['Hiu Diskon', 'Hiu Diskon'])
  })
})
