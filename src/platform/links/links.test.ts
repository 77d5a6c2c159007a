/*
 * Checks how the three link sources divide incoming links, how short links are built and expanded,
 * and which addresses `urlOpener` keeps inside the app. The `phone` double supplies the links, and
 * its `fetch` goes to a sandbox of the services that is connected before each test.
 */
import {Linking} from 'react-native'

import {phone} from '@/testing/doubles/phone'
import {connectServices} from '@/testing/doubles/services'

import {appLinks} from './appLinks'
import {marketingLinks} from './marketingLinks'
import {shortLinks} from './shortLinks'
import {urlOpener} from './urlOpener'

const LONG = 'https://nuvexa.example/product?type=product-slug&value=x'
const CAMPAIGN = 'nuvexa://mp?type=brand_detail&brand=3'
const sources = Object.entries({app: appLinks, short: shortLinks, marketing: marketingLinks})

/**
 * A link passes through an awaited `pick` before it reaches a listener. The timer fires after the
 * promise callbacks that are already waiting.
 */
const settle = () => new Promise(resolve => setTimeout(resolve))

beforeEach(() => {
  const sandbox = connectServices()
  // Stands in for the redirect that a real `fetch` follows.
  phone.fetch = async (url, init) => {
    const response = await sandbox.app.request(url, init)
    const location = response.headers.get('Location')
    if (!location) return response
    // The `url` of a constructed `Response` is empty and read-only, so it is defined on the object
    // itself. A relative `Location` is resolved against the request.
    return Object.defineProperty(new Response(), 'url', {value: new URL(location, url).href})
  }
})

// An empty object means that no source passes the link on. For "%", decoding throws and
// `pickLinks` drops the link.
test.each([
  ['nuvexa://mp/cart', {app: 'nuvexa://mp/cart'}],
  [LONG, {short: LONG}],
  [`nuvexa://marketing?link=${encodeURIComponent(CAMPAIGN)}`, {marketing: CAMPAIGN}],
  ['nuvexa://marketing?link=%', {}],
  ['other://mp/cart', {}],
])('%s reaches one kind of listener, at launch and while running', async (url, expected) => {
  const atLaunch: Record<string, string> = {}
  const whileRunning: Record<string, string> = {}
  phone.launchLink = url
  for (const [kind, source] of sources) {
    const link = await source.getLaunchLink()
    if (link) atLaunch[kind] = link
  }

  const stops = sources.map(([kind, source]) =>
    source.subscribe(link => (whileRunning[kind] = link)),
  )
  phone.receiveLink(url)
  await settle()
  stops.forEach(stop => stop())

  expect({atLaunch, whileRunning}).toEqual({atLaunch: expected, whileRunning: expected})
})

test('a built short link opens as its long address', async () => {
  phone.launchLink = await shortLinks.build(LONG)

  // Without this, a `build` that returned its argument would pass too, since `shortLinks` lets a
  // long address through unchanged.
  expect(phone.launchLink).not.toContain('product')
  expect(await shortLinks.getLaunchLink()).toBe(LONG)
})

test('without the service, building rejects and a short link opens nothing', async () => {
  const shortLink = await shortLinks.build(LONG)
  phone.reset()
  phone.launchLink = shortLink

  await expect(shortLinks.build(LONG)).rejects.toThrow()
  expect(await shortLinks.getLaunchLink()).toBeNull()
})

test("the app's own links come straight back; only the others go to the system", async () => {
  const listener = jest.fn()
  const stop = appLinks.subscribe(listener)

  await urlOpener.open('nuvexa://mp/notification')
  await urlOpener.open('mailto:budi@contoh.test')
  // Must come before `stop`: a link that is still being picked is dropped after unsubscribing.
  await settle()
  stop()

  expect(listener.mock.calls).toEqual([['nuvexa://mp/notification']])
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual([['mailto:budi@contoh.test']])
})
