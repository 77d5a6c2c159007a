/*
 * Answers a link-preview request with a content type and a text, both chosen from the URL's host
 * and path: a 502, a media type without text, or one fixed HTML page.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {picturePath} from '../catalogue/pictures/paths.ts'
import {addressOf, createArea} from '../frame/area.ts'
import {refuse} from '../frame/envelope.ts'
import {readQuery} from '../frame/read.ts'
import {gameRecords} from '../hub-people/games.ts'

/**
 * Tested against the path alone, so a query such as `?v=2` after `clip.mp4` does not hide the
 * extension.
 */
const VIDEO_FILE = /\.(mp4|webm)$/i
const PICTURE_FILE = /\.(jpe?g|png|webp)$/i

/**
 * Stands in for the service that reads linked pages for the app's link previews. It never loads a
 * page: the URL alone decides the answer.
 */
export const outsidePageRoutes = createArea()

outsidePageRoutes.get('/pages', c => {
  const {url} = readQuery(c, ['url'])
  const {hostname, pathname} = URL.canParse(url) ? new URL(url) : refuse('No such address', 502)
  if (hostname.endsWith('.invalid')) refuse('No such host', 502)

  if (VIDEO_FILE.test(pathname)) return c.json({contentType: 'video/mp4', text: ''})
  if (PICTURE_FILE.test(pathname)) return c.json({contentType: 'image/webp', text: ''})

  // The preview picture belongs to the demo buyer's first game. Without games, the path is built
  // from an empty id.
  const [game] = gameRecords(c.var.state.hubPeople.of(demoAccounts.buyer.id).gameIds)
  const picture = addressOf(c, picturePath('still', game?.game_id ?? ''))
  const text = `<html><head><title>Momen terbaik minggu ini &amp; cara menirunya</title>
<meta name="description" content="Sepuluh permainan paling seru pilihan komunitas, dibahas satu per satu.">
<meta property="og:image" content="${picture}">
</head><body></body></html>`
  return c.json({contentType: 'text/html', text})
})
