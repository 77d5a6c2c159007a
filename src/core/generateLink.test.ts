/*
 * Shortens a link against doubles of the services: first the short link has to redirect to the
 * long address, then the service fails and the caller's own `catch` supplies that address.
 */
import {connectServices} from '@/testing/doubles/services'

import {generateLink} from './generateLink'

const LONG = 'https://contoh.test/market?type=store&value=toko-sari'

test('a link is shortened, and a service that is down leaves the caller its long address', async () => {
  const sandbox = connectServices()
  const linkToShare = () => generateLink(LONG).catch(() => LONG)

  const redirect = await sandbox.app.request(await linkToShare())
  expect(decodeURIComponent(redirect.headers.get('location') ?? '')).toContain(LONG)

  sandbox.fail({path: '/services/links', status: 503})
  expect(await linkToShare()).toBe(LONG)
})
