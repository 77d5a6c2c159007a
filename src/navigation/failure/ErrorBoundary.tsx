import {Component, type ErrorInfo, type ReactNode} from 'react'

import {queryClient} from '@/core/query/queryClient'
import {crashReports} from '@/platform/crashReports/crashReports'

type Props = {
  /** Names what failed in the report. */
  place: string
  /** Another subject, such as a route's new parameters, gets a new try. */
  subject?: unknown
  fallback: (retry: () => void) => ReactNode
  children: ReactNode
}

/** The last net under a fault in drawing. It is no way of handling answers: tests fail on a catch. */
export class ErrorBoundary extends Component<Props, {hasFailed: boolean}> {
  override state = {hasFailed: false}

  static getDerivedStateFromError = () => ({hasFailed: true})

  override componentDidCatch(thrown: unknown, {componentStack}: ErrorInfo) {
    const error = thrown instanceof Error ? thrown : new Error(String(thrown))
    crashReports.recordError(error, `${this.props.place}${componentStack ?? ''}`).catch(() => {})
  }

  override componentDidUpdate(before: Props, {hasFailed}: {hasFailed: boolean}) {
    if (hasFailed && before.subject !== this.props.subject) this.retry()
  }

  retry = () => {
    // The answer that broke the screen may lie in the cache, and would break it again.
    queryClient.removeQueries({type: 'inactive'})
    this.setState({hasFailed: false})
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children
  }
}
