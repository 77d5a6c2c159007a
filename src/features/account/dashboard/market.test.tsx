/*
 * Runs the market dashboard in the whole app against the sandbox server, mostly once for each of
 * its two looks, chosen by a remote switch. Helpers open the page, press texts and pull to
 * refresh. The cases cover where buttons lead, closed top-ups, failed loads, creating a PIN and
 * how often data is requested.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'

import {MEMBER, MEMBER_UNREVIEW_TRANSACTION, PROFILE} from '@/core/api/endpoints'
import {aDashboardData} from '@/core/member/cells'
import {pushDestination} from '@/core/navigation/openRoute'
import {writeCell} from '@/core/state/cells'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {settle} from '@/testing/settle'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {balanceAccount, setBalance} from '../../../../sandbox/balance/ledger.ts'

const sandbox = setUpSandbox()
/**
 * Waits for the text to appear first, so it can be used right after a step that loads something.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
/**
 * Calls the refresh handler of the scroll view directly, and act waits for the updates that
 * follow.
 */
const pull = () =>
  act(() => screen.getByTestId('marketDashboardTI').props.refreshControl.props.onRefresh())

/**
 * The switches must be set before the app is rendered. Settling at the end lets the page's own
 * requests finish, so that later steps start from a quiet page.
 */
async function openDashboard(isRevamped: boolean, as: 'buyer' | 'newcomer' = 'buyer') {
  await sandbox.setSwitches({REVAMP_MARKETPLACE: isRevamped, SELLER_CONFIG: true})
  await renderApp({as})
  await perform(() =>
    pushDestination({name: 'ProfileNavigator', params: {screen: 'MarketDashboard'}}),
  )
  await screen.findByText('Do Zevi')
  await settle(sandbox)
}

// The columns are the look, the text to press and the route expected. The same route can hide
// behind different texts: "History" and "Do Zevi" both lead to Balance.
test.each([
  [true, 'Withdrawal', 'Withdrawal'],
  [true, 'TopUp', 'TopUp'],
  [true, 'History', 'Balance'],
  [true, 'Chat', 'Chat'],
  [true, 'Ulasan', 'Trasaction'],
  [false, 'Do Zevi', 'Balance'],
  [false, 'Tarik Saldo', 'Withdrawal'],
  [false, 'Top Up Saldo', 'TopUp'],
  [false, 'Beri Ulasan', 'TrasactionDetail'],
] as const)('revamped %s: "%s" opens %s', async (isRevamped, text, route) => {
  await openDashboard(isRevamped)
  await press(text)
  await routeOpens(route)
})

test.each([
  [true, 'TopUp'],
  [false, 'Top Up Saldo'],
])('revamped %s: "%s" says when the top-up is closed', async (isRevamped, text) => {
  await openDashboard(isRevamped)
  // Changes the loaded wallet in place. An empty cell stays empty, because the spread runs on a
  // loaded wallet alone.
  await perform(() => writeCell(aDashboardData, wallet => wallet && {...wallet, topup_stat: '0'}))
  await press(text)
  await screen.findByText(/DO ZEVI saat ini sedang maintenance/)
})

test.each([true, false])(
  'revamped %s: without a profile no PIN is offered, and a pull fetches it',
  async isRevamped => {
    const outage = sandbox.fail({path: PROFILE, status: 500})
    await openDashboard(isRevamped)
    // The old look shows its rows without a profile, so the press tries the fetch again, fails and
    // reports it. The revamped look has no such row to press.
    if (!isRevamped) {
      await press('Tarik Saldo')
      await screen.findByText('Maaf, terjadi kesalahan.')
    }
    expect(screen.queryByText('Aktifkan')).toBeNull()
    expect(screen.queryByText('Buat Pin')).toBeNull()
    await screen.findByText('Coba Lagi')

    outage.release()
    await pull()
    await screen.findByText('Rp1.250.000')
  },
)

test.each([true, false])(
  'revamped %s: a wallet that did not come is no empty one',
  async isRevamped => {
    const outage = sandbox.fail({path: MEMBER, status: 500})
    await openDashboard(isRevamped)
    await screen.findByText('Coba Lagi')
    // Matches "0", "Rp0" and "Rp 0" as a whole text, but not "Rp1.250.000". A failed load must not
    // look like a balance of zero.
    expect(screen.queryByText(/^(Rp ?)?0$/)).toBeNull()

    outage.release()
    await press('Coba Lagi')
    await screen.findByText('Rp1.250.000')
  },
)

test('a member without a PIN makes one on the way to the wallet', async () => {
  await openDashboard(false, 'newcomer')
  await press('Tarik Saldo')
  await press('Buat PIN')
  // The PIN is typed twice, once before each button: first to choose it, then to confirm it.
  for (const button of ['Berikutnya', 'Aktifkan']) {
    await fireEvent.changeText(await screen.findByDisplayValue(''), '246810')
    // Several texts may match, and the last one found is the button in the sheet.
    const [inSheet] = screen.getAllByText(button).reverse()
    if (inSheet) await fireEvent.press(inSheet)
  }
  await screen.findByText('Aktivasi Do Zevi Anda Berhasil.')
  await press('OK')
  await press('Do Zevi')
  await routeOpens('Balance')
})

test('the balance follows a top-up that was paid elsewhere', async () => {
  await openDashboard(true)
  await press('Chat')
  await routeOpens('Chat')
  // Changes the balance on the server side alone, so the new amount can only show up if returning
  // to the page loads the wallet again.
  setBalance(sandbox.state.ledger, balanceAccount(demoAccounts.buyer.id), 1_300_000)
  await pressBackKey()
  await screen.findByText('Rp1.300.000')
})

test('a pull loads the wallet and the reviews once each, also after a chat', async () => {
  await openDashboard(false)
  await fireEvent.press(await screen.findByTestId('lastChatTI'))
  await routeOpens('ChatDetail', {type: 'member'})
  await pressBackKey()
  await routeOpens('MarketDashboard')
  // Requests caused by the return must be over before counting, or they would be added to those of
  // the pull.
  await settle(sandbox)

  const counts = () =>
    [MEMBER, MEMBER_UNREVIEW_TRANSACTION].map(path => sandbox.requestsTo(path).length)
  const before = counts()
  await pull()
  // Counts of 3 and 2 before the pull, for instance, must become 4 and 3. A doubled request would
  // give 5 and miss the match.
  await waitFor(() => expect(counts()).toEqual(before.map(count => count + 1)))
})
