// What works differently in a browser in the parts of `ui/`, tried in the gallery.
import {expect, test} from '../support/test.ts'

test.use({site: 'gallery'})

test('a date range is picked from a calendar that ends today', async ({app, page}) => {
  // The clock is set before the app opens, so today is 20 March from the start and the 21st is the
  // first day that can't be picked.
  await page.clock.setFixedTime(new Date('2025-03-20T10:00:00+07:00'))
  await app.open()
  await app.press('Sheets and dialogs')
  await app.press('Date range')

  await app.press('Tanggal Mulai: Pilih tanggal')
  await expect(page.getByLabel('21 Maret 2025')).toBeDisabled()
  await app.press('Bulan sebelumnya')
  await app.press('14 Februari 2025')
  await app.press('Pilih')
  // No day is pressed here: the end date is confirmed as offered, which is today, 20-03-2025.
  await app.press('Tanggal Selesai: Pilih tanggal')
  await app.press('Pilih')
  await app.press('Terapkan')

  await app.sees('14-02-2025 – 20-03-2025')
})

test('the caret stays where one types, also if the field adds dots or drops blanks', async ({
  app,
  page,
}) => {
  await app.open()
  await app.press('Fields')
  const type = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key)
  }

  // Removing the first digit leaves 500.000. The 2 makes it 2.500.000, and the 7 must land right
  // behind the 2 although a dot has just appeared there.
  await app.field('Jumlah').press('Home')
  await type('ArrowRight', 'Backspace', '2', '7')
  await expect(app.field('Jumlah')).toHaveValue('27.500.000')
  // A Backspace behind a dot only moves the caret.
  await type('ArrowRight', 'Backspace', '8', 'ArrowRight', 'Delete', '6')
  // The caret steps over the dot and back, so the 8 follows the 7: 278.500.000. Delete behind the
  // next dot takes the 5 and leaves 27.800.000, and the 6 goes in behind the 8.
  await expect(app.field('Jumlah')).toHaveValue('278.600.000')

  // Delete leaves udi_santoso. The blank is dropped without moving the caret, so the u still lands
  // right behind the r.
  await app.field('Username').press('Home')
  await type('Delete', 'r', ' ', 'u')
  await expect(app.field('Username')).toHaveValue('ruudi_santoso')
})

test('Escape closes only the uppermost sheet, and the backdrop the next', async ({app, page}) => {
  await app.open()
  await app.press('Sheets and dialogs')
  await app.press('Date range')
  await app.press('Tanggal Mulai: Pilih tanggal')
  await app.sees('Pilih Tanggal')

  await page.keyboard.press('Escape')
  await app.doesNotSee('Pilih Tanggal')
  await app.sees('Terapkan')

  await app.tap(app.testId('ModalViewBackdropTI'))
  await app.doesNotSee('Terapkan')
})

test('a sheet that closes above the keyboard leaves the page behind it in its place', async ({
  app,
  page,
}) => {
  await app.open()
  await app.press('Sheets and dialogs')
  const opener = page.getByRole('button', {name: 'Date range'})
  const before = await opener.boundingBox()
  await app.press('Date range')
  // The lower window stands for the space that an on-screen keyboard leaves.
  await page.setViewportSize({width: 390, height: 400})

  await page.keyboard.press('Escape')
  await expect(opener).toBeFocused()
  // The box is measured from the window's edge, so equal values mean that the page behind has not
  // scrolled.
  expect(await opener.boundingBox()).toEqual(before)
})

test('a date can be picked after the phone was turned upright', async ({app, page}) => {
  // The app starts in landscape and is turned before the sheet opens, so a size remembered from
  // the start would be wrong here. The whole button must be in sight, not just its edge.
  await page.setViewportSize({width: 844, height: 390})
  await app.open()
  await page.setViewportSize({width: 390, height: 844})
  await app.press('Sheets and dialogs')
  await app.press('Date range')
  await app.press('Tanggal Mulai: Pilih tanggal')
  await expect(app.button('Pilih')).toBeInViewport({ratio: 1})
})

test('a mouse drags a carousel without pressing the slide', async ({app, page}) => {
  await app.open()
  await app.press('Carousels')
  const carousel = page.getByTestId('carouselTI').first()

  await carousel.hover({position: {x: 250, y: 50}})
  await page.mouse.down()
  // The steps send moves in between, as a real drag does. The hover position counts from the
  // carousel's corner, this one from the page's.
  await page.mouse.move(150, 150, {steps: 5})
  await page.mouse.up()

  await expect(carousel.getByLabel('bannerInstant')).toBeInViewport({ratio: 1})
  await expect(page.getByLabel('Slide 2 dari 3').first()).toHaveAttribute('aria-selected', 'true')
  // A snackbar may go away by itself, and a longer wait would then pass although the slide had
  // been pressed. So there must be none right now.
  await expect(page.getByTestId('snackbarTI')).toHaveCount(0, {timeout: 1})

  // A plain click still presses the slide, which shows that the drag alone was kept from doing so.
  await carousel.click()
  await app.sees('bannerInstant')
})

test('the keyboard meets each slide of a looping carousel once', async ({app, page}) => {
  await app.open()
  await app.press('Carousels')
  // From a dot of the first carousel, Tab goes on into the next one. A slide that took the focus
  // twice would push the dots out of fourth place.
  await page.getByLabel('Slide 3 dari 3').first().focus()

  for (const name of ['bannerKilat', 'bannerInstant', 'bannerArena', /^Slide \d dari 3$/]) {
    await page.keyboard.press('Tab')
    await expect(page.locator(':focus')).toHaveAttribute('aria-label', name)
  }
  // The Tab key stops once for all dots together.
  await expect(page.locator(':focus').locator('..').locator('[tabindex="0"]')).toHaveCount(1)
})

test('the keyboard works a switch and the code cells', async ({app, page}) => {
  await app.open()
  await app.press('Fields')

  const storeSwitch = page.getByRole('switch', {name: 'Toko'})
  await app.pressKey(storeSwitch, 'Space')
  await expect(storeSwitch).not.toBeChecked()

  // The field holds a 4 already. Typing goes on behind it whichever cell was tapped, and the full
  // code gives up the focus.
  await app.tap(page.getByTestId('codeCellTI').nth(1))
  await page.keyboard.type('12345')
  await expect(app.field('Kode')).toHaveValue('412345')
  await expect(app.field('Kode')).not.toBeFocused()
})

test('a list is reloaded by a button in place of a pull', async ({app, page}) => {
  await app.open()
  await app.press('Lists')
  await app.press('None')
  await app.sees('Belum ada transaksi')

  await app.press('Muat ulang')
  await expect(page.getByLabel('Muat ulang')).toHaveAttribute('aria-busy', 'true')
  await expect(page.getByLabel('Muat ulang')).toBeEnabled()
})

test('a filter is chosen with the keyboard alone', async ({app, page}) => {
  await app.open()
  await app.press('Filters')
  // Without the exact match, other buttons with Filter in their name would be found too.
  await app.pressKey(page.getByRole('button', {name: 'Filter', exact: true}).first())

  const chip = page.getByRole('checkbox', {name: 'Balap Kota'})
  await app.pressKey(chip, 'Space')
  await expect(chip).toBeChecked()
  await app.pressKey(page.getByRole('button', {name: 'Terapkan'}))

  await app.doesNotSee('Terapkan')
  await expect(page.getByRole('button', {name: 'Brand: Balap Kota'})).toBeVisible()
})

test("a header's live search box is typed into, and a video is wound with the mouse", async ({
  app,
  page,
}) => {
  await app.open()
  await app.press('Headers and menus')
  await app.tap(page.getByRole('textbox', {name: 'Cari'}))
  await page.keyboard.type('berlian')
  await page.keyboard.press('Enter')
  await app.sees('berlian')

  await app.press('All groups')
  await app.press('Controls')
  await app.tap(app.testId('seekBarTI'))
  // The tapped place is turned into a time, so either of two neighbouring seconds will do.
  await app.sees(/^1:(39|40)$/)
})

test("a link in a dialog's text opens by Enter and leaves the dialog", async ({app, page}) => {
  await app.open()
  await app.press('Sheets and dialogs')
  await app.press('Notice')

  await app.pressKey(page.getByRole('link', {name: 'Hubungi kami'}))
  // The dialog's title must still be there after the link was followed.
  await app.sees('Tautan ditekan', 'Gagal mengubah PIN')
})

test('a day of 1985 is a few presses away', async ({app, page}) => {
  await page.clock.setFixedTime(new Date('2025-03-20T10:00:00+07:00'))
  await app.open()
  await app.press('Sheets and dialogs')
  await app.press('Date range')
  await app.press('Tanggal Mulai: Pilih tanggal')

  // With the month arrow alone this would take 480 presses, 40 years of 12 months. The chosen year
  // keeps the month, so March 1985 shows at once.
  await app.press('Maret 2025, pilih tahun')
  await app.press('1985')
  await app.press('14 Maret 1985')
  await app.press('Pilih')
  await expect(page.getByLabel(/^Tanggal Mulai: 14.*1985/)).toBeVisible()
})
