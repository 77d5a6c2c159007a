/** Records the sandbox's videos in a browser, three seconds each. */
import {mkdir, writeFile} from 'node:fs/promises'
import {chromium} from '@playwright/test'
import {findBrowser} from './browser.ts'

const folder = new URL('../../assets/sandbox/', import.meta.url)

/** Draws one frame of a video, 480 × 300, as it looks at this time after the start. */
type Scene = (pen: CanvasRenderingContext2D, elapsedMs: number) => void

/** The proof in the open complaint: a player looks for the goods in the game and finds none. */
const emptyPurse: Scene = (pen, elapsedMs) => {
  pen.fillStyle = '#1d2350'
  pen.fillRect(0, 0, 480, 300)
  pen.fillStyle = '#323b82'
  pen.fillRect(90, 140, 300, 20)
  pen.fillStyle = '#5fd4ff'
  pen.fillRect(90, 140, 300 * Math.min(1, elapsedMs / 2000), 20)
  Object.assign(pen, {fillStyle: '#fff', font: 'bold 26px sans-serif', textAlign: 'center'})
  pen.fillText('BudiGG, ID 70012345', 240, 100)
  pen.fillText(elapsedMs < 2000 ? 'Memuat saldo...' : 'Saldo: 0', 240, 220)
}

/** The video in the hub's posts: the last jumps of a game, and the finish. */
const lastJumps: Scene = (pen, elapsedMs) => {
  const hasWon = elapsedMs > 2400
  const way = Math.min(elapsedMs, 2400) / 4
  pen.fillStyle = '#2b1c5a'
  pen.fillRect(0, 0, 480, 300)
  pen.fillStyle = '#ffd166'
  for (let star = 0; star < 12; star += 1) {
    pen.fillRect((((star * 97 - way / 4) % 480) + 480) % 480, 30 + ((star * 53) % 130), 3, 3)
  }
  pen.fillStyle = '#4bbf73'
  pen.fillRect(0, 240, 480, 60)
  pen.fillStyle = '#ef476f'
  for (const place of [206, 406, 606]) pen.fillRect(place - way, 210, 24, 30)

  const height = hasWon ? 0 : 75 * Math.abs(Math.sin((way / 200) * Math.PI))
  pen.fillStyle = '#5fd4ff'
  pen.fillRect(100, 204 - height, 36, 36)
  pen.fillStyle = '#1d2350'
  pen.fillRect(122, 214 - height, 7, 7)

  Object.assign(pen, {fillStyle: '#fff', font: 'bold 22px sans-serif', textAlign: 'left'})
  pen.fillText(`Skor ${9400 + Math.round(way)}`, 16, 32)
  Object.assign(pen, {font: 'bold 52px sans-serif', textAlign: 'center'})
  if (hasWon) pen.fillText('MENANG!', 240, 140)
}

const browser = await chromium.launch({executablePath: await findBrowser()})
try {
  const page = await browser.newPage()
  await mkdir(folder, {recursive: true})
  for (const [name, scene] of Object.entries({proof: emptyPurse, clip: lastJumps})) {
    const video = Buffer.from(await page.evaluate(record, `(${scene})`))
    await writeFile(new URL(`${name}.webm`, folder), video)
    console.log(`Recorded ${Math.round(video.length / 1024)} kB.`)
  }
} finally {
  await browser.close()
}

/**
 * Runs in the browser's page. Functions can't be passed there, so the scene arrives as source code.
 */
async function record(source: string) {
  const draw = (0, eval)(source) as Scene
  const canvas = Object.assign(document.createElement('canvas'), {width: 480, height: 300})
  const pen = canvas.getContext('2d') as CanvasRenderingContext2D

  draw(pen, 0)
  const recorder = new MediaRecorder(canvas.captureStream(), {
    mimeType: 'video/webm;codecs=vp8',
    videoBitsPerSecond: 100_000,
  })
  const recorded = new Promise<BlobEvent>(resolve => (recorder.ondataavailable = resolve))
  recorder.start()
  for (const start = Date.now(); Date.now() - start < 3000;) {
    draw(pen, Date.now() - start)
    await new Promise(resolve => setTimeout(resolve, 66))
  }
  recorder.stop()
  return Array.from(new Uint8Array(await (await recorded).data.arrayBuffer()))
}
