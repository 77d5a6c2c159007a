import {Component, type ErrorInfo, type ReactNode} from 'react'

import {queryClient} from '@/core/query/queryClient'
import {reportError} from '@/core/reportError'

type Props = {
  /** Where the error happened, for the crash report. */
  place: string
  /** After a crash, a new value renders the children again. */
  subject?: unknown
  fallback: (retry: () => void) => ReactNode
  children: ReactNode
}

/** A last resort: shows `fallback` in place of children that throw while rendering. */
export class ErrorBoundary extends Component<Props, {hasFailed: boolean}> {
  override state = {hasFailed: false}

  static getDerivedStateFromError = () => ({hasFailed: true})

  override componentDidCatch(thrown: unknown, {componentStack}: ErrorInfo) {
    reportError(thrown, `${this.props.place}${componentStack ?? ''}`)
  }

  override componentDidUpdate(before: Props, {hasFailed}: {hasFailed: boolean}) {
    if (hasFailed && before.subject !== this.props.subject) this.retry()
  }

  retry = () => {
    // The answer that broke the screen may still be cached, and would break it again.
    queryClient.removeQueries({type: 'inactive'})
    this.setState({hasFailed: false})
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children
  }
}
