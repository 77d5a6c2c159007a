import {act, render, screen, waitFor} from '@testing-library/react-native'

import {queryClient} from '@/core/query/queryClient'
import {delay} from '@/core/timing'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {GROUPS} from './groups'

setUpSandbox()

// A phone throws on a text outside <Text>, which a browser forgives.
test.each(GROUPS)('Android draws the page "$title", with its data', async ({Page}) => {
  await render(<Page />)
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), {timeout: 5000})
  await act(() => delay(0))
  expect(screen.getAllByTestId('customText').length).toBeGreaterThan(0)
})
