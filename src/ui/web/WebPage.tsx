import {useState} from 'react'

import {View} from '../View'
import type {WebPageProps} from './contract'
import {PageCover, type PageStatus} from './PageCover'
import {PageView} from './PageView'

/** A web page inside a screen. It fills its parent. */
export function WebPage(props: WebPageProps) {
  const [status, setStatus] = useState<PageStatus>('loading')

  // A retry mounts `PageView` anew, which loads `address`. Reloading the failed page instead could
  // send a payment form twice.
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
