/*
 * Checks how `useUsernameCheck` reads a refusal that carries data.
 */
import {renderHook, waitFor} from '@testing-library/react-native'

import {PROFILE_FEED_USERNAME_VALIDATION} from '@/core/api/endpoints'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {useUsernameCheck} from './useUsernameCheck'

const sandbox = setUpSandbox()

test('a taken name stays refused when free ones come with the no', async () => {
  // The answer says no but lists a name in `data`. Those rows must not pass for a success.
  const body = {status: false, data: ['budi77']}
  sandbox.fail({path: PROFILE_FEED_USERNAME_VALIDATION, body})
  const {result} = await renderHook(() => useUsernameCheck('budi'))

  // The check waits one second before it asks, hence the longer timeout.
  await waitFor(() => expect(result.current.isRefused).toBe(true), {timeout: 5000})
})
