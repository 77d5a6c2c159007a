import {addressOf, createArea, type Call} from '../frame/area.ts'
import {randomCode} from '../frame/random.ts'
import {textPage} from '../web/page.ts'

/** An address for an e-mail that works once. `onOpened` returns what its page then says. */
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
  return c.html(textPage('Berhasil', [onOpened()]))
})
