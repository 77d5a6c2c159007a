import {useState} from 'react'

import {View} from '../View'
import type {WebPageProps} from './contract'
import {PageCover, type PageStatus} from './PageCover'
import {PageView} from './PageView'

/** A page of a web app inside a screen. It fills the room that it is given. */
export function WebPage(props: WebPageProps) {
  const [status, setStatus] = useState<PageStatus>('loading')

  // A retry starts again at `address`: a reload could send a payment form a second time.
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
