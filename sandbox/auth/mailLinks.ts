import {html} from 'hono/html'
import {addressOf, createArea, type Call} from '../frame/area.ts'
import {randomCode} from '../frame/random.ts'
import {outcomeMessage} from '../web/notice.ts'
import {page, textPage} from '../web/page.ts'

/**
 * Makes a link for an e-mail, which works once. `onOpened` runs when the link is opened, and
 * returns the text for its page.
 */
export function createMailLink(c: Call, onOpened: () => string) {
  const code = randomCode()
  c.var.state.account.mailLinks.set(code, onOpened)
  return addressOf(c, `/web/confirm/${code}`)
}

export const mailLinkRoutes = createArea()

mailLinkRoutes.get('/confirm/:code', c => {
  const {mailLinks} = c.var.state.account
  const onOpened = mailLinks.get(c.req.param('code'))
  if (!onOpened) {
    return c.html(textPage('Tautan tidak berlaku', ['Tautan ini salah atau sudah dipakai.']), 404)
  }
  mailLinks.delete(c.req.param('code'))
  const content = html`${outcomeMessage('good', 'Berhasil', onOpened())}
    <a class="button" href="/">Buka Nuvexa</a>`
  return c.html(page({title: 'Berhasil', content}))
})
