import {useState} from 'react'

import {View} from '../View'
import type {WebPageProps} from './contract'
import {PageCover, type PageStatus} from './PageCover'
import {PageView} from './PageView'

/** A web page inside a screen. It fills its parent. */
export function WebPage(props: WebPageProps) {
  const [status, setStatus] = useState<PageStatus>('loading')

  // A retry loads `address` again. Reloading the current page could send a payment form a second
  // time.
  return (
    <View flex>
      {status !== 'failed' && (
        <PageView
          {...props}
          onLoaded={() => setStatus(now => (now === 'loading' ? 'ready' : now))}
          onFailed={() => setStatus('failed')}
        />
      )}
      <PageCover status={status} onRetry={() => setStatus('loading')} />
    </View>
  )
}
