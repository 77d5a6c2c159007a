import {Linking} from 'react-native'

import {openURL} from './openURL'
import {aSnackbar} from './snackbar'
import {readCell} from './state/cells'

test.each([
  ['https://nuvexa.example/help', true, true],
  ['mailto:support@nuvexa.example', true, true],
  ['market://details?id=com.nuvexa.apps', false, false],
  ['javascript:alert(1)', true, false],
  [' javascript:alert(1)//https:', true, false],
  ['intent://scan/#Intent;end', true, false],
])('%s, handled by the phone: %s, opens: %s', async (url, hasHandler, opens) => {
  jest.mocked(Linking.canOpenURL).mockResolvedValue(hasHandler)
  jest.mocked(Linking.openURL).mockClear()

  await openURL(url)

  expect(Linking.openURL).toHaveBeenCalledTimes(opens ? 1 : 0)
  expect(readCell(aSnackbar)?.text).toBe(opens ? undefined : `can't open ${url}`)
})
