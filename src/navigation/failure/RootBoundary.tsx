import type {ReactNode} from 'react'

import {hideSplashScreen} from '@/core/hideSplashScreen'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {Screen} from '@/ui/layout/Screen'

import {ErrorBoundary} from './ErrorBoundary'
import {PageFailure} from './PageFailure'

/** Catches what fails outside every screen. "Coba Lagi" starts the app anew. */
export function RootBoundary({children}: {children: ReactNode}) {
  return (
    <ErrorBoundary place="Root" fallback={retry => <RootFailure onRetry={retry} />}>
      {children}
    </ErrorBoundary>
  )
}

function RootFailure({onRetry}: {onRetry: () => void}) {
  // After a crash at start nobody else would take the launch screen away.
  useMountEffect(() => void hideSplashScreen())

  return (
    <Screen edges={['top', 'bottom']}>
      <PageFailure onRetry={onRetry} />
    </Screen>
  )
}
