import {useEffect, useState, type ComponentType, type FunctionComponent} from 'react'

import {Spinner} from '@/ui/feedback/Spinner'
import {View} from '@/ui/View'

import {PageFailure} from '../failure/PageFailure'
import {StandInPage} from './StandInPage'

/**
 * A screen whose code is loaded when it is first opened:
 * `lazyScreen(() => import('@/features/garden/screens'), 'GardenScreen')`.
 * In a browser each imported file is one download, so an area lists its screens in one.
 */
export function lazyScreen<Name extends string, Props extends object>(
  loadArea: () => Promise<Record<NoInfer<Name>, ComponentType<Props>>>,
  name: Name,
): FunctionComponent<Props> {
  type Loading = {Loaded?: ComponentType<Props>; hasFailed?: boolean}
  let known: Loading = {}

  const load = () =>
    loadArea().then(
      (area): Loading => (known = {Loaded: area[name]}),
      (): Loading => ({hasFailed: true}),
    )

  return function LazyScreen(props: Props) {
    const [{Loaded, hasFailed}, setLoading] = useState(() => known)
    const isWaiting = !Loaded && !hasFailed

    useEffect(() => {
      if (isWaiting) void load().then(setLoading)
    }, [isWaiting])

    if (Loaded) return <Loaded {...props} />
    return (
      <StandInPage>
        {hasFailed ? (
          <PageFailure onRetry={() => setLoading({})} />
        ) : (
          <View flex testID="screenLoadingTI">
            <Spinner />
          </View>
        )}
      </StandInPage>
    )
  }
}
