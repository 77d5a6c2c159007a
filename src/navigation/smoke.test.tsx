/*
 * Walks a buyer from the marketplace through the account tab to the cart, waiting at each stop for
 * the route to open before taking the next step.
 */
import {screen, fireEvent} from '@testing-library/react-native'
import {renderApp, routeOpens, perform} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {pushRoute} from '@/core/navigation/openRoute'
setUpSandbox()
test('x', async () => {
  await renderApp({as: 'buyer'})
  await routeOpens('Marketplace')
  await fireEvent.press(screen.getByRole('tab', {name: 'Akun'}))
  await routeOpens('Account')
  await perform(() => pushRoute('Cart'))
  await routeOpens('Cart')
})
// Passes as long as the module loads without throwing.
test('import', async () => {
  await import('./theme')
})
