import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {Linking} from 'react-native'

import {settings} from '@/platform/settings'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {HelpCenterFab} from './HelpCenterFab'

const sandbox = setUpSandbox()
const openURL = jest.mocked(Linking.openURL)
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}))

beforeEach(async () => {
  await render(<HelpCenterFab />)
  await press('Bantuan')
})

test.each([
  ['https://bantuan.contoh.test', 'https://bantuan.contoh.test'],
  ['', settings.websiteUrl],
])('with HELP_CENTER_URL "%s" the help centre is %s', async (remote, opened) => {
  await act(() => sandbox.setSwitches({HELP_CENTER_URL: remote}))
  await press('Pusat Bantuan')
  expect(openURL).toHaveBeenLastCalledWith(opened)
})

test('without WhatsApp its web page opens, and only the main button folds the items', async () => {
  openURL.mockRejectedValueOnce(new Error('No app'))
  await press('WhatsApp')
  await waitFor(() =>
    expect(openURL).toHaveBeenLastCalledWith(
      expect.stringContaining(`/send/?phone=${settings.supportPhone}`),
    ),
  )

  expect(screen.getByLabelText('Email')).toBeOnTheScreen()
  await press('Bantuan')
  expect(screen.queryByLabelText('Email')).toBeNull()
})
