// The browser's versions of the HTML view, the viewer, the pickers, video and sharing.
import sharp from 'sharp'

import {expect, test} from '../support/test.ts'

test.use({site: 'gallery'})

test('HTML keeps its words and web links, and nothing in it runs or loads', async ({app, page}) => {
  // Gathers what the HTML must not cause: a script's dialog or a request for its address ending in
  // /x. Both listeners are set before the app opens, so an early one is caught too.
  const mischief: string[] = []
  page.on('dialog', dialog => mischief.push(dialog.message()))
  page.on('request', request => request.url().endsWith('/x') && mischief.push(request.url()))
  await app.open()
  await app.press('HTML')

  await app.sees('1. Masukkan User ID & Zone ID', /Hanya kalimat ini yang tampil/)
  await app.doesNotSee(/alert/)
  // A list of one text demands exactly one link on the page, so any other link in the HTML has to
  // lose its address.
  await expect(page.getByRole('link')).toHaveText(['syarat dan ketentuan'])
  expect(mischief).toEqual([])
})

test('the viewer follows the mouse and the keys, and tells where it ended', async ({app, page}) => {
  // Drags 200 pixels to the left, with moves in between. This turns to the next picture at normal
  // size, but only shifts a zoomed one.
  async function dragLeft() {
    await page.mouse.move(300, 300)
    await page.mouse.down()
    await page.mouse.move(100, 300, {steps: 5})
    await page.mouse.up()
  }
  await app.open()
  await app.press('Media')
  await app.press('Open at picture 2')
  await app.sees('2 / 5', 'Tambahkan ke wishlist')

  await dragLeft()
  await app.sees('3 / 5')

  // Dragging a zoomed picture moves it, and doesn't turn to the next one.
  await page.mouse.dblclick(195, 300)
  // The first number of the matrix is the scale, so the double click has zoomed to 2.5.
  await expect(page.getByTestId('viewerPictureTI').nth(1)).toHaveCSS('transform', /^matrix\(2.5,/)
  await dragLeft()
  // The count goes from 3 to 4 by this key alone. Had the drag before it turned the page as well,
  // it would show 5.
  await page.keyboard.press('ArrowRight')
  await app.sees('4 / 5')

  await app.press('Gambar berikutnya')
  // The button has already reached picture 5, the last one, so this key must change nothing.
  await page.keyboard.press('ArrowRight')
  await app.sees('5 / 5', 'Gambar gagal dimuat')
  // The gallery's button takes over the number at which the viewer was closed.
  await page.keyboard.press('Escape')
  await app.sees('Open at picture 5')
})

test('a long screenshot can be zoomed into until it has its own size', async ({app, page}) => {
  // On a screen 844 pixels high the picture is shrunk to a tenth, since 8440 / 844 = 10. Its own
  // size is therefore reached at scale 10, the number expected below.
  const screenshot = sharp({create: {width: 1080, height: 8440, channels: 3, background: 'teal'}})
  const body = await screenshot.png().toBuffer()
  // Set before the app opens, so the address that otherwise fails to load yields the tall picture.
  await page.route('**/missing.png', route => route.fulfill({body, contentType: 'image/png'}))
  await app.open()
  await app.press('Media')
  await app.press('Open at picture 2')
  for (const count of ['3 / 5', '4 / 5', '5 / 5']) {
    await app.press('Gambar berikutnya')
    await app.sees(count)
  }

  await page.mouse.move(195, 400)
  await page.mouse.wheel(0, -3000)
  await expect(page.getByTestId('viewerPictureTI').last()).toHaveCSS('transform', /^matrix\(10,/)
})

test('picked photos are scaled, named and kept to the limit', async ({app, page}) => {
  const picture = async (name: string, format: 'jpeg' | 'gif' | 'webp') => ({
    name,
    mimeType: `image/${format}`,
    buffer: await sharp({create: {width: 2000, height: 500, channels: 3, background: 'teal'}})
      .toFormat(format)
      .toBuffer(),
  })
  await app.open()
  await app.press('Media')
  // The wait has to start before the press, or the chooser could open unnoticed.
  const dialog = page.waitForEvent('filechooser')
  await app.press('Up to three photos')
  // Four files for a limit of three: the last one has to be dropped.
  const files = await Promise.all([
    picture('a.JPG', 'jpeg'),
    picture('b.gif', 'gif'),
    picture('c.webp', 'webp'),
    picture('d.jpg', 'jpeg'),
  ])
  await (await dialog).setFiles(files)

  // The JPEG and the WebP are halved from 2000 × 500 to 1000 × 250, and the WebP becomes a JPEG
  // with a matching name. The GIF keeps its size and type. The pattern for the bytes asks for a
  // number of at least two digits, so an empty file would fail.
  await app.sees(
    /a.jpg, image\/jpeg, 1000 × 250, [1-9]\d+ bytes/,
    /b.gif, image\/gif, 2000 × 500/,
    /c.jpg, image\/jpeg, 1000 × 250/,
  )
  await app.doesNotSee(/d\.jpg/)
})

test('a picked video plays to its end, and a missing one says so', async ({app, page}) => {
  await app.open()
  await app.press('Media')
  await app.sees('Video tidak dapat diputar')

  // The video is recorded in the browser itself, so no file has to be kept for it. It comes back
  // as plain numbers, from which the buffer is built.
  const buffer = Buffer.from(await page.evaluate(recordVideo))
  const dialog = page.waitForEvent('filechooser')
  await app.press('A photo or video')
  await (await dialog).setFiles({name: 'a.webm', mimeType: 'video/webm', buffer})
  // 300 × 150 is the size of a canvas that was given none.
  await app.sees(/a.webm, video\/webm, 300 × 150/)

  const video = page.getByTestId('videoTI')
  await expect(video).toHaveJSProperty('controls', false)
  await app.press('Layar penuh')
  await expect(video).toHaveJSProperty('controls', true)
  // The browser's own controls belong to the full screen only, and must go again however it is
  // left.
  await page.evaluate(() => document.exitFullscreen())
  await expect(video).toHaveJSProperty('controls', false)

  await app.press('Putar')
  await expect(video).toHaveJSProperty('ended', true)
  await expect(page.getByLabel('Putar')).toBeEnabled()
})

test('a browser without a share sheet copies the link', async ({app, page, context}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  // Runs ahead of the page's own scripts, so it must be set before the app opens. The app then
  // finds no share function and falls back to copying.
  await page.addInitScript(() => Object.defineProperty(navigator, 'share', {value: undefined}))
  await app.open()
  await app.press('Media')
  await app.press('Share a link')

  await app.sees('Link berhasil disalin')
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('https://contoh.test/s/1')
})

/** Runs in the page. Returns a video of about a second as bytes. */
async function recordVideo() {
  const canvas = document.createElement('canvas')
  const pen = canvas.getContext('2d') as CanvasRenderingContext2D
  const recorder = new MediaRecorder(canvas.captureStream(), {mimeType: 'video/webm;codecs=vp8'})
  // Recording without a time slice hands over its data when it stops, so a single event holds the
  // whole video. The handler is set before the start.
  const recorded = new Promise<BlobEvent>(resolve => (recorder.ondataavailable = resolve))
  recorder.start()
  // 360 / 12 gives 30 colours of 40 ms each, about 1.2 seconds. The canvas has to change all the
  // time, since its stream takes a new frame only when something is drawn.
  for (let hue = 0; hue < 360; hue += 12) {
    pen.fillStyle = `hsl(${hue} 60% 50%)`
    pen.fillRect(0, 0, canvas.width, canvas.height)
    await new Promise(resolve => setTimeout(resolve, 40))
  }
  recorder.stop()
  return Array.from(new Uint8Array(await (await recorded).data.arrayBuffer()))
}
