import type {ReactNode} from 'react'

import {hideSplashScreen} from '@/core/hideSplashScreen'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {Screen} from '@/ui/layout/Screen'

import {ErrorBoundary} from './ErrorBoundary'
import {PageFailure} from './PageFailure'

/** Catches errors outside the screens. "Coba Lagi" renders the whole app again. */
export function RootBoundary({children}: {children: ReactNode}) {
  return (
    <ErrorBoundary place="Root" fallback={retry => <RootFailure onRetry={retry} />}>
      {children}
    </ErrorBoundary>
  )
}

function RootFailure({onRetry}: {onRetry: () => void}) {
  // After a crash at the start, nothing else hides the launch screen.
  useMountEffect(() => void hideSplashScreen())

  return (
    <Screen edges={['top', 'bottom']}>
      <PageFailure onRetry={onRetry} />
    </Screen>
  )
}
