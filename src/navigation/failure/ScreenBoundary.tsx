/*
 * Wraps a screen in `ErrorBoundary`, with the route's name as the place to report. The params are
 * compared by identity, so a new params object retries a crashed screen even if its contents are
 * equal.
 */
import type {ReactNode} from 'react'

import {StandInPage} from '../table/StandInPage'
import {ErrorBoundary} from './ErrorBoundary'
import {PageFailure} from './PageFailure'

type Props = {route: {name: string; params?: object}; children: ReactNode}

const failurePage = (retry: () => void) => (
  <StandInPage>
    <PageFailure onRetry={retry} />
  </StandInPage>
)

/** When a screen crashes, only that screen shows a failure. */
export function ScreenBoundary({route, children}: Props) {
  return (
    <ErrorBoundary place={route.name} subject={route.params} fallback={failurePage}>
      {children}
    </ErrorBoundary>
  )
}
