import {demoAccounts} from '../../../sandbox/account/demoAccounts.ts'
import {cycle} from '../../../sandbox/catalogue/random.ts'
import {storeOwners} from '../../../sandbox/catalogue/seed/stores.ts'
import {refuseSession} from '../../account/accountSteps.ts'
import type {AppDriver} from '../../support/AppDriver.ts'
import {expectBooksBalance} from '../../support/books.ts'
import {pressBrowserBack} from '../../support/links.ts'
import {expect, test} from '../../support/test.ts'
import {WHOLE_STORY} from '../worldSteps.ts'
import {DIGITS, DRAFT, MEMBER_STOPS, OPENING_STOPS, STORE_STOPS, type Stop} from './stops.ts'

const {seller, newcomer} = demoAccounts

/** The next member can open the same screens as the first, so that anything left there is found. */
const HANDOVERS = [
  {
    what: 'a shopper',
    role: 'buyer',
    next: seller,
    stops: MEMBER_STOPS,
  },
  {
    what: 'a seller',
    role: 'seller',
    next: cycle(storeOwners, 0),
    stops: STORE_STOPS,
  },
  {what: 'a store to be', role: 'buyer', next: newcomer, stops: OPENING_STOPS},
] as const

const CASES = HANDOVERS.flatMap(handover => [
  {...handover, wayOut: 'log-out'},
  // A refused session leaves the last screen open, with what the member was typing there.
  {...handover, wayOut: 'refused session'},
])

/**
 * Everything that the browser holds: all screens, also covered ones, the typed texts, the address
 * and the storage.
 */
const everythingHeld = (app: AppDriver) =>
  app.page.evaluate(() => {
    const fields = document.querySelectorAll<HTMLInputElement>('input, textarea')
    const typed = [...fields].map(field => field.value)
    const stored = [localStorage, sessionStorage].map(storage => JSON.stringify(storage))
    const held = [document.body.innerHTML, location.href, ...typed, ...stored].join('\n')
    // Takes the dots out of amounts, so that 1.250.000 is found as 1250000.
    return held.replace(/(?<=\d)\.(?=\d{3}\b)/g, '').toLowerCase()
  })

async function tracesIn(app: AppDriver, traces: readonly string[]) {
  const held = await everythingHeld(app)
  return traces.filter(trace => held.includes(trace.toLowerCase()))
}

/**
 * Goes back to the tabs. It uses the browser's Back, because some arrows in the app delete a draft.
 */
const leave = (app: AppDriver) =>
  expect(async () => {
    if (await app.button('Ya, Batalkan').isVisible()) await app.press('Ya, Batalkan')
    else if (!(await app.tabBar().isVisible())) await pressBrowserBack(app.page)
    await expect(app.tabBar()).toBeVisible({timeout: 1000})
  }).toPass({intervals: [0], timeout: 60_000})

const nameOf = ({tab, doors = [], loadedDoors = []}: Stop) =>
  [tab, ...doors, ...loadedDoors].join(' > ')

test.describe.configure(WHOLE_STORY)

for (const {what, role, next, stops, wayOut} of CASES) {
  test(`after a ${wayOut} nothing of ${what} is left for the next member`, async ({
    app,
    sandbox,
  }) => {
    const first = demoAccounts[role]
    const secrets = [DRAFT, DIGITS, first.email, first.token]
    // The next member may see these texts too, but only once the server answers. While it fails,
    // they can only be left over from the first member.
    const loaded = [first.name, ...stops.flatMap(({shows}) => shows ?? [])]

    /** Waits until the screen sends no more requests, and all are answered. */
    async function settle() {
      await expect(app.visible(app.page.getByRole('progressbar'))).toHaveCount(0)
      let asked
      do {
        asked = sandbox.requests.length
        await app.page.waitForTimeout(300)
      } while (asked !== sandbox.requests.length || sandbox.requests.some(({status}) => !status))
    }

    async function tour(
      atStop: (stop: Stop) => Promise<void>,
      {isServerUp = true, staysAtLast = false} = {},
    ) {
      for (const stop of stops) {
        await test.step(nameOf(stop), async () => {
          const {tab, doors = [], loadedDoors = []} = stop
          await app.openTab(tab)
          for (const door of [...doors, ...(isServerUp ? loadedDoors : [])]) await app.press(door)
          await atStop(stop)
          if (!staysAtLast || stop !== stops.at(-1)) await leave(app)
        })
      }
    }

    const expectNone = (traces: string[]) => async () => {
      await settle()
      expect(await tracesIn(app, traces)).toEqual([])
    }

    async function logOut() {
      await app.openTab('Akun')
      await app.press('Logout')
      await app.press('Ya')
      await app.sent('/profile/logout')
      await app.openTab('Akun')
    }

    async function loseSession() {
      await refuseSession(app, sandbox)
      await app.sees(/^Sesi kamu telah berakhir/)
      await app.doesNotSee(new RegExp([...secrets, ...loaded].join('|'), 'i'))
      if (!(await app.field('Email').isVisible())) await app.press('Masuk')
    }

    await test.step('the first member goes everywhere, and leaves', async () => {
      await app.open({as: role})
      await app.sees('Game Populer')
      const isRefused = wayOut === 'refused session'
      await tour(
        async ({shows, use}) => {
          if (shows) await expect.poll(() => tracesIn(app, [shows])).toEqual([shows])
          await settle()
          await use?.(app, sandbox)
        },
        {staysAtLast: isRefused},
      )
      await (isRefused ? loseSession() : logOut())
      await settle()
    })
    const askedBefore = sandbox.requests.length

    await test.step('the next signs in while the server fails', async () => {
      sandbox.fail({path: '*', status: 500})
      sandbox.fail({path: '/main', delayMs: 1})
      await app.signIn(next.email, next.password)
      await expect(app.field('Email')).toHaveCount(0)
      await app.openTab('Akun')
      await app.sees('Pengaturan')
      await tour(expectNone([...secrets, ...loaded]), {isServerUp: false})
    })

    await test.step('the server is back, and opens the forms', async () => {
      sandbox.clearFaults()
      for (const tab of ['Marketplace', 'Hub'].filter(name =>
        stops.some(stop => stop.tab === name),
      )) {
        await app.openTab(tab)
        await app.press('Muat ulang')
      }
      await tour(expectNone(secrets))
    })

    // The analytics event of the log-out rightly names the first member, so it is left out.
    const askedSince = sandbox.requests
      .slice(askedBefore)
      .filter(({body}) => body.name !== 'userLogout')
      .map(asked => JSON.stringify(asked))
    expect(askedSince.filter(asked => secrets.some(secret => asked.includes(secret)))).toEqual([])
    expectBooksBalance(sandbox)
  })
}
