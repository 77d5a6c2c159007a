/*
 * Tests the test driver itself. Three tests replace the page with a few lines of HTML, built from
 * full-window layers and buttons, where the right answer is known. The other two open the app to
 * check the seeded storage and the width of the column.
 */
import {expect, test} from '../support/test.ts'

// The browser tests rely on the driver to find only what a person could see and touch.

const screen = (content: string, attributes = '') =>
  `<div style="position: fixed; inset: 0" ${attributes}>${content}</div>`

/**
 * A press writes `answer` into the page title, which tells apart buttons with the same text.
 */
const button = (text: string, answer: string) =>
  `<button onclick="document.title = '${answer}'">${text}</button>`

test('sees only what is drawn on the screen in front', async ({app, page}) => {
  await page.setContent(
    '<body style="margin: 0">' +
      screen('<p>Tab lama</p><input placeholder="Cari">', 'aria-hidden="true"') +
      screen('<p>Layar bawah</p>', 'hidden') +
      screen(
        '<p aria-hidden="true">12</p><p style="opacity: 0">Pudar</p><input placeholder="Cari">',
      ),
  )
  await app.sees('12')
  // '1' is part of the visible '12', so texts have to match as a whole.
  await app.doesNotSee('Tab lama', 'Layar bawah', 'Pudar', '1')
  await expect(app.field('Cari')).toHaveCount(1)
})

test('presses the button, not the title with the same words', async ({app, page}) => {
  // The heading comes first in the document, so taking the first match would press nothing.
  await page.setContent(`<h1>Masuk</h1>${button('<span>Masuk</span>', 'button')}`)
  await app.press('Masuk')
  await expect(page).toHaveTitle('button')
})

test('presses inside an open sheet, not behind it', async ({app, page}) => {
  const sheet = screen(button('Hapus', 'sheet'), 'role="dialog" aria-modal="true" tabindex="-1"')
  await page.setContent(button('Hapus', 'behind') + sheet)
  await app.press('Hapus')
  await expect(page).toHaveTitle('sheet')
})

test('seeds the storage once, so that a restart keeps what changed', async ({app, page}) => {
  await app.open({as: 'buyer', storage: {NOTE: {kept: false}}})
  expect(await app.stored('NOTE')).toBe('{"kept":false}')

  // If the restart seeded the storage again, this value would be overwritten.
  await page.evaluate(() => localStorage.setItem('NOTE', 'changed'))
  await app.restart()
  expect(await app.stored('NOTE')).toBe('changed')
})

test('keeps the app and its modals in a phone column in a wide window', async ({app, page}) => {
  await page.setViewportSize({width: 1230, height: 800})
  await app.open()

  // The function runs inside the page and can't see `screen`, so the markup is passed in as an
  // argument.
  const widths = await page.evaluate(modal => {
    document.body.insertAdjacentHTML('beforeend', modal)
    const box = document.body.lastElementChild?.getBoundingClientRect()
    return {left: box?.left, modal: box?.width, window: visualViewport?.width}
  }, screen(''))
  // A fixed layer would normally fill the window. Here it gets the column: (1230 - 430) / 2 = 400
  // from the left.
  expect(widths).toEqual({left: 400, modal: 430, window: 430})
})
