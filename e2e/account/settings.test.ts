/*
 * Follows the ways out of the settings and burger menus and checks what each leaves behind: the
 * tab that is remembered, the screen under Back and the address. Tests start either from the Akun
 * tab or straight at a screen through the path. The small locator helpers reach what the driver's
 * text search is not used for here, namely checkboxes and the pages inside iframes.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'

const {buyer} = demoAccounts

const checkbox = (app: AppDriver, name: string) => app.page.getByRole('checkbox', {name})
/**
 * The arena's pages are told apart by their iframe's title. heading() goes on from here into the
 * framed document.
 */
const frame = (app: AppDriver, title: string) => app.page.locator(`iframe[title="${title}"]`)
const heading = (app: AppDriver, title: string) => frame(app, title).contentFrame().locator('h1')

test('the settings menu hides the rows whose switches are off', async ({app}) => {
  const switches = {
    SETTING_NOTIFICATION: false,
    SETTING_BADGES: false,
    SETTING_NFT_MARKETPLACE: false,
  }
  await app.open({as: 'buyer', switches})
  await app.openTab('Akun')
  await app.press('Pengaturan')
  await app.sees(
    'Informasi Akun',
    'Edit Profile',
    'Keamanan',
    'Advance',
    'Rovado Zuv',
    'Marketplace',
  )
  // Asked after the other rows are seen, because an undrawn menu would pass as well.
  await app.doesNotSee('Notifikasi', 'Badges', 'NFT Marketplace')
})

test('a notice is switched for as long as its tab shows, and the tab is remembered', async ({
  app,
}) => {
  await app.open({as: 'buyer', path: '/?screen=SettingMenu'})
  await app.press('Notifikasi')
  await app.tap(checkbox(app, 'Item Terjual'))
  await expect(checkbox(app, 'Item Terjual')).not.toBeChecked()
  await expect(app.button('Simpan')).toBeDisabled()

  await app.press('NFT')
  await expect(app.page.getByRole('checkbox', {checked: true})).toHaveCount(7)
  // Leaves the screen and enters it anew, so the selected NFT tab must have been remembered
  // outside it.
  await app.press('Kembali')
  await app.press('Notifikasi')
  await app.sees('Kabar Terbaru')
  await expect(app.page.getByRole('tab', {name: 'NFT'})).toHaveAttribute('aria-selected', 'true')
})

test('the arena signs the member in, leaks no token, and reopens on the tournaments', async ({
  app,
  sandbox,
}) => {
  await app.open({as: 'buyer'})
  await app.openTab('Akun')
  await app.press('Do Viviz')
  await expect(heading(app, 'Turnamen')).toHaveText('Turnamen Terbuka')
  await app.press('Tim')
  // At least nine tenths of the frame must show, so one that is half slid in doesn't count.
  await expect(frame(app, 'Tim')).toBeInViewport({ratio: 0.9})
  await expect(heading(app, 'Tim')).toHaveText('Tim Teratas')
  // Three places where the token could leak: the recorded events, the address and the stored
  // navigation state.
  const traces =
    JSON.stringify(sandbox.events) + app.page.url() + (await app.stored('@NAVIGATION_STATE'))
  expect(traces).not.toContain(buyer.token)

  await app.page.goBack()
  await app.press('Do Viviz')
  await expect(frame(app, 'Turnamen')).toBeInViewport({ratio: 0.9})
  await app.press('Tim')
  // Reloads while 'Tim' is in front, yet the arena must start on 'Turnamen' again.
  await app.page.reload()
  await expect(heading(app, 'Turnamen')).toHaveText('Turnamen Terbuka')
})

test('the burger menu stays under the settings, and makes way for the store', async ({app}) => {
  await app.open({as: 'seller', path: '/?screen=BurgerMenu'})
  await app.press('Pengaturan')
  await app.sees('Advance')
  await app.press('Kembali')
  await app.press('Toko Saya')
  // The lookahead refuses an address that still has BurgerMenu as its screen, even if Store
  // follows later in it.
  await expect(app.page).toHaveURL(/screen=(?!BurgerMenu).*Store/)
  await app.page.goBack()
  await app.sees('Quellip')
  await app.doesNotSee('Riwayat Pesanan')
})

test('before the onboarding, "Edit Profile" closes the settings and opens the hub', async ({
  app,
}) => {
  await app.open({as: 'newcomer'})
  await app.openTab('Akun')
  await app.press('Pengaturan')
  await app.press('Edit Profile')
  await expect(app.page).toHaveURL(/OnboardingHub/)
  // 'Advance' is a row of the settings menu, so its absence shows that the menu has closed.
  await app.doesNotSee('Advance')
})
