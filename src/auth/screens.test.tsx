/*
 * Runs the auth screens inside the rendered app, with a demo account of the sandbox. The tests
 * follow a guest through signing in and logging out, through the messages of the registration
 * form, and through the change in a form's layout when the keyboard opens. They reach their
 * screens by route.
 */
import {fireEvent, screen} from '@testing-library/react-native'

import {openRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {tasks} from '@/core/tasks/taskRecords'
import {phone} from '@/testing/doubles/phone'
import {perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'

setUpSandbox()
jest.setTimeout(60_000)

const {email, password, name} = demoAccounts.buyer

const press = async (text: string) => fireEvent.press(await screen.findByText(text))

async function signIn() {
  await fireEvent.changeText(await screen.findByPlaceholderText('Email'), email)
  await fireEvent.changeText(screen.getByPlaceholderText('Kata Sandi'), password)
  // Signs in by the submit key of the password field, without pressing a button.
  await fireEvent(screen.getByPlaceholderText('Kata Sandi'), 'submitEditing')
}

test('a guest signs in on the way to the cart, and later logs out', async () => {
  await renderApp()
  // The cart asks for a member, so the sign-in comes first and the cart opens after it.
  await perform(() => openRoute('Cart'))
  await screen.findByText('Selamat Datang')
  await signIn()
  await routeOpens('Cart')
  // The records of the tasks must not keep the password that was typed.
  expect(JSON.stringify(readCell(tasks))).not.toContain(password)

  await perform(() => openRoute('Account'))
  await screen.findByText(name)
  await press('Logout')
  await press('Ya')
  await routeOpens('Marketplace')
  // After the log-out this route leads to the sign-in form, which must not have kept the earlier
  // address.
  await perform(() => openRoute('ProfileStack'))
  expect(await screen.findByPlaceholderText('Email')).toHaveDisplayValue('')
})

test('a field of the registration says what is wrong once it is left, and is empty next time', async () => {
  const problem = 'Email minimal 4 karakter sebelum @'
  const emailField = () => screen.findByPlaceholderText('Alamat Email')
  await renderApp()
  await perform(() => openRoute('Register'))
  // "ani" has three letters before the @, one too few. The message waits until the field is left,
  // but the correction to "anita" removes it at once.
  await fireEvent.changeText(await emailField(), 'ani@contoh.test')
  expect(screen.queryByText(problem)).toBeNull()
  await fireEvent(await emailField(), 'blur')
  expect(screen.getByText(problem)).toBeOnTheScreen()
  await fireEvent.changeText(await emailField(), 'anita@contoh.test')
  expect(screen.queryByText(problem)).toBeNull()

  // Ticking the box brings up the problem of the password, though that field was never visited.
  await fireEvent.press(screen.getByRole('checkbox'))
  expect(screen.getByText('Kata sandi minimal 6 karakter')).toBeOnTheScreen()

  // The form's values live in a cell outside the screen, yet coming back must show an empty field.
  await fireEvent.press(screen.getByLabelText('Kembali'))
  await perform(() => openRoute('Register'))
  expect(await emailField()).toHaveDisplayValue('')
})

test("a form's picture gives its room to the keyboard", async () => {
  await renderApp()
  await perform(() => openRoute('ResetPassword'))
  await screen.findByTestId('formPictureTI')

  // The phone's double opens and closes the keyboard. The picture has to leave and return with it,
  // without the screen being opened again.
  await perform(() => phone.setKeyboardOpen(true))
  expect(screen.queryByTestId('formPictureTI')).toBeNull()
  await perform(() => phone.setKeyboardOpen(false))
  expect(screen.getByTestId('formPictureTI')).toBeOnTheScreen()
})
