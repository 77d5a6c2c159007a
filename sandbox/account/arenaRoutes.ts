/*
 * Serves two HTML pages, one of tournaments and one of teams, to a member with an open session.
 * Both routes hand their title and fixed rows to one function, which checks the member and renders
 * a card for each row.
 */
import {html} from 'hono/html'

import type {Call} from '../frame/area.ts'
import {refuse} from '../frame/envelope.ts'
import {readQuery} from '../frame/read.ts'
import {SESSION_ENDED} from '../frame/session.ts'
import {createPageArea, showPrivately} from '../web/notice.ts'
import {page} from '../web/page.ts'

/**
 * Each row holds a name, the facts and a highlighted line, in the order in which `showList`
 * unpacks them.
 */
const TOURNAMENTS = [
  ['Piala Nusantara', 'Mobara Arena · 5 lawan 5 · 24 dari 32 tim', 'Hadiah Rp25.000.000'],
  ['Liga Kampus', 'Naga Langit · 4 lawan 4 · 11 dari 16 tim', 'Hadiah Rp7.500.000'],
  ['Balap Akhir Pekan', 'Mobil Liar Pantura · perorangan', 'Hadiah Rp1.000.000'],
] as const

const TEAMS = [
  ['Garuda Senja', 'Mobara Arena · 5 anggota', '18 kemenangan'],
  ['Rajawali Muda', 'Naga Langit · 3 anggota', '9 kemenangan'],
  ['Kancil Kilat', 'Mobil Liar Pantura · 2 anggota', '4 kemenangan'],
] as const

/**
 * The web pages of tournaments and teams, with invented contents. Their URL holds the member's
 * token.
 */
export const arenaRoutes = createPageArea()

arenaRoutes.get('/tournament', c => showList(c, 'Turnamen Terbuka', TOURNAMENTS))
arenaRoutes.get('/teams', c => showList(c, 'Tim Teratas', TEAMS))

function showList(c: Call, title: string, rows: readonly (readonly [string, string, string])[]) {
  const {_token: token, email} = readQuery(c, ['_token', 'email'])
  const member = c.var.state.account.sessions.get(token)
  // An empty e-mail is accepted, since the app sends one while the profile is still loading.
  if (!member || (email !== '' && email !== member.email)) {
    refuse(SESSION_ENDED, 401)
  }

  // `html` escapes plain strings but inserts nested `html` results as markup, so these cards can
  // go straight into the page below.
  const cards = rows.map(
    ([name, facts, highlight]) =>
      html`<section class="card">
        <h2>${name}</h2>
        <p class="quiet">${facts}</p>
        <p class="price">${highlight}</p>
      </section>`,
  )
  const content = html`<p class="quiet">Halo, ${member.name}</p>
    <h1>${title}</h1>
    ${cards}`
  return showPrivately(c, page({title, content}))
}
