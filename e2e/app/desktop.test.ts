// The app in a wide window, by wheel and keyboard.
import {expect, test} from '../support/test.ts'

test.use({viewport: {width: 1280, height: 800}, isMobile: false, hasTouch: false})

test('the wheel beside the column and the keys scroll the list in front', async ({app, page}) => {
  await app.open()
  await expect(app.testId('productCardTI').first()).toBeVisible()
  // The list's scroll offset is read from the parent of its reload line. Without a parent NaN
  // comes back, which meets none of the expectations.
  const offset = () =>
    app.button('Muat ulang').evaluate(line => line.parentElement?.scrollTop ?? NaN)

  // The column is 430 wide and centred, so it begins at (1280 - 430) / 2 = 425, and x = 100 lies
  // beside it.
  await page.mouse.move(100, 400)
  await page.mouse.wheel(0, 200)
  await expect.poll(offset).toBe(200)
  await page.keyboard.press('PageDown')
  await expect.poll(offset).toBeGreaterThan(600)
  await page.keyboard.press('Home')
  await expect.poll(offset).toBe(0)
})

test('the keyboard passes over a tab that was left, and finds it again', async ({app, page}) => {
  await app.open()
  const card = app.testId('productCardTI').first()
  await expect(card).toBeVisible()
  await app.openTab('Akun')
  await app.sees('Masuk')

  const isInEmail = () => app.field('Email').evaluate(field => field === document.activeElement)
  // Eight presses are the limit, so the cards of the tab that was left must not be stops on the
  // way.
  for (let presses = 0; presses < 8 && !(await isInEmail()); presses++)
    await page.keyboard.press('Tab')
  await expect(app.field('Email')).toBeFocused()

  await app.openTab('Marketplace')
  await card.focus()
  await expect(card).toBeFocused()
})

test('after Back the focus is on the card that was opened', async ({app, page}) => {
  await app.open()
  // Takes the second card, since focus that merely fell back to the first would prove nothing.
  const card = app.testId('productCardTI').nth(1)
  await card.focus()
  await page.keyboard.press('Enter')
  await app.sees('Detail Produk')

  await page.goBack()
  await expect(card).toBeFocused()
})
