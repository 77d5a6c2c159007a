/*
 * Checks which screen gets the back key and what happens to an open sheet when its screen is
 * covered or its member signed out. It renders a small `TableStack` instead of the app: `Account`
 * with the members' route `Cart` above it, both drawn by `Page`. The back handlers of both screens
 * report to the one mock `onKey`, so its calls show who was asked and in which order.
 */
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {render, screen} from '@testing-library/react-native'

import {useBackBehave} from '@/core/hooks/useBackBehave'
import {aUserType} from '@/core/member/cells'
import type {RouteParams} from '@/core/navigation/routes'
import {resetCell, writeCell} from '@/core/state/cells'
import {perform, pressBackKey} from '@/testing/renderApp'
import {Overlay} from '@/ui/modal/Overlay'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {Text} from '@/ui/Text'

import type {RouteTable} from './table/routeTable'
import {TableStack} from './table/TableStack'

/**
 * A ref of its own lets the tests navigate from outside the components and read the current route.
 */
const navigation = createNavigationContainerRef<RouteParams>()
/**
 * The argument tells who was asked, and the returned value whether the key was taken.
 */
const onKey = jest.fn<boolean, [string]>()

function Claim({name}: {name: string}) {
  useBackBehave(() => onKey(name))
  return null
}

/** The arrow registers its handler after the screen's own, and must still be asked last. */
function Page({route: {name}}: {route: {name: string}}) {
  return (
    <>
      <Claim name={name} />
      <HeaderBackButton onPress={() => onKey(`arrow of ${name}`)} />
      <Overlay visible>
        <Text>{`sheet of ${name}`}</Text>
      </Overlay>
    </>
  )
}

const routes: RouteTable = {
  Account: {header: 'none', screen: Page},
  Cart: {header: 'none', screen: Page},
}

/**
 * Hidden elements are included, so null means that the sheet is not in the tree at all, rather
 * than merely hidden.
 */
const sheetOf = (name: string) =>
  screen.queryByText(`sheet of ${name}`, {includeHiddenElements: true})

/**
 * The member is written before rendering, because `Cart` is listed in `membersRoutes` and would
 * otherwise meet a guest.
 */
async function openCartAboveAccount() {
  writeCell(aUserType, {type: 'user', token: 'a'})
  await render(
    <NavigationContainer ref={navigation}>
      <TableStack routes={routes} membersRoutes={{Cart: routes.Cart}} />
    </NavigationContainer>,
  )
  await perform(() => navigation.navigate('Cart'))
}

// A handler that returns true ends the search, so the arrow is not asked. With false the key goes
// on to the arrow, but still not to `Account` below.
test.each([
  [true, ['Cart']],
  [false, ['Cart', 'arrow of Cart']],
])('the screen in front is asked before its arrow (it takes the key: %s)', async (takes, asked) => {
  // The reset drops the calls of earlier tests and must come first, as it would also drop the
  // return value.
  onKey.mockReset().mockReturnValue(takes)
  await openCartAboveAccount()
  await pressBackKey()
  expect(onKey.mock.calls.flat()).toEqual(asked)
})

test('a sheet hides with its screen, and returns with it', async () => {
  await openCartAboveAccount()
  expect(sheetOf('Account')).toBeNull()

  await perform(() => navigation.goBack())
  expect(sheetOf('Account')).not.toBeNull()
})

test("a member's screen and its sheet make way for a guest, whose back key closes both", async () => {
  await openCartAboveAccount()
  await perform(() => resetCell(aUserType))
  expect(screen.getByText('Sesi kamu telah berakhir')).toBeOnTheScreen()
  expect(sheetOf('Cart')).toBeNull()

  await perform(() => writeCell(aUserType, {type: 'user', token: 'a'}))
  // The sheet is back without any navigation, so the `Cart` route stayed in the stack while the
  // guest's message was shown.
  expect(sheetOf('Cart')).not.toBeNull()

  await perform(() => resetCell(aUserType))
  // Clears the earlier calls, so that the check below covers only this key press.
  onKey.mockReset()
  await pressBackKey()
  expect(onKey).not.toHaveBeenCalled()
  expect(navigation.getCurrentRoute()?.name).toBe('Account')
})
