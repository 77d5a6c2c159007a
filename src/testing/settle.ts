import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'

import {delay} from '@/core/timing'

import type {Sandbox} from '../../sandbox/createSandbox.ts'

/** Long enough to render an answer, and for its screen to send the next request. */
const QUIET_MS = 50

/** Waits until every request is answered, and no answer leads to a further one. */
export async function answersDrawn(sandbox: Sandbox) {
  const requestCount = sandbox.requests.length
  await waitFor(() => expect(sandbox.requests.filter(({status}) => !status)).toEqual([]))
  await act(() => delay(QUIET_MS))
  if (sandbox.requests.length > requestCount) await answersDrawn(sandbox)
}

/** Like `answersDrawn`, but also waits until no spinner and no placeholder is in front. */
export async function settle(sandbox: Sandbox) {
  await answersDrawn(sandbox)
  const requestCount = sandbox.requests.length
  for (const page of screen.queryAllByTestId('webPageTI', {includeHiddenElements: true}))
    await fireEvent(page, 'load')

  await waitFor(() => expect(screen.queryAllByTestId(/^(shimmerTI|spinnerTI)$/).length).toBe(0))
  if (sandbox.requests.length > requestCount) await settle(sandbox)
}
