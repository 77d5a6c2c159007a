/*
 * Requests addresses from a sandbox in memory: some must give an HTML page, even for a promo or
 * profile that is gone, and shared links must redirect into the app.
 */
import {createSandbox} from '../createSandbox.ts'

const {app} = createSandbox()

test.each(['/web', '/web/career/', '/web/promo/gone', '/web/profile/nobody'])(
  '%s is a page',
  async address => {
    const answer = await app.request(address)

    expect(answer.status).toBe(200)
    expect(answer.headers.get('content-type')).toContain('text/html')
  },
)

/**
 * Absolute, because the redirect carries the whole URL.
 */
const STORE = 'http://localhost/market/store/toko-a'

test.each([
  ['/web/profile/sari.wulandari', '/?screen=Profile&memberId=8'],
  [STORE, `/?link=${encodeURIComponent(STORE)}`],
])('%s opens in the app', async (address, location) => {
  expect((await app.request(address)).headers.get('location')).toBe(location)
})
