/** Records the video that is a proof in the sandbox's open complaint. A browser is the encoder. */
import {mkdir, writeFile} from 'node:fs/promises'
import {chromium} from '@playwright/test'
import {findBrowser} from './browser.ts'

/**
 * The address is relative to this module, so the video lands in the same folder whatever directory
 * the command is started from.
 */
const folder = new URL('../../assets/sandbox/', import.meta.url)

const browser = await chromium.launch({executablePath: await findBrowser()})
try {
  const page = await browser.newPage()
  // Playwright sends the function's source to the page, so its body can use only what it declares
  // itself and what the browser offers. The bytes come back as a plain array of numbers, which
  // Buffer.from turns into binary data again.
  const video = Buffer.from(await page.evaluate(recordEmptyPurse))
  await mkdir(folder, {recursive: true})
  await writeFile(new URL('proof.webm', folder), video)
  console.log(`Recorded ${Math.round(video.length / 1024)} kB.`)
} finally {
  await browser.close()
}

/** Runs in the page: three seconds of a game that looks for the goods and finds none. */
async function recordEmptyPurse() {
  const canvas = Object.assign(document.createElement('canvas'), {width: 480, height: 300})
  const pen = canvas.getContext('2d') as CanvasRenderingContext2D

  function draw(elapsedMs: number) {
    pen.fillStyle = '#1d2350'
    pen.fillRect(0, 0, 480, 300)
    pen.fillStyle = '#323b82'
    pen.fillRect(90, 140, 300, 20)
    pen.fillStyle = '#5fd4ff'
    // The bar grows over two seconds and then stays full: 150 pixels wide after 1000 ms, 300 from
    // 2000 ms on.
    pen.fillRect(90, 140, 300 * Math.min(1, elapsedMs / 2000), 20)
    Object.assign(pen, {fillStyle: '#fff', font: 'bold 26px sans-serif', textAlign: 'center'})
    pen.fillText('BudiGG, ID 70012345', 240, 100)
    pen.fillText(elapsedMs < 2000 ? 'Memuat saldo...' : 'Saldo: 0', 240, 220)
  }

  draw(0)
  const recorder = new MediaRecorder(canvas.captureStream(), {
    mimeType: 'video/webm;codecs=vp8',
    videoBitsPerSecond: 100_000,
  })
  // The handler is set before the recording starts. As start() gets no time slice, the whole video
  // arrives in one event after stop().
  const recorded = new Promise<BlobEvent>(resolve => (recorder.ondataavailable = resolve))
  recorder.start()
  for (const start = Date.now(); Date.now() - start < 3000;) {
    draw(Date.now() - start)
    // Waiting 66 ms between drawings gives about 15 frames a second.
    await new Promise(resolve => setTimeout(resolve, 66))
  }
  recorder.stop()
  return Array.from(new Uint8Array(await (await recorded).data.arrayBuffer()))
}
