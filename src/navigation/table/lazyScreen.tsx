import {useNavigation} from '@react-navigation/native'
import {use, useState, type ComponentType, type FunctionComponent} from 'react'

import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {appUpdates} from '@/platform/appUpdates/appUpdates'
import {Spinner} from '@/ui/feedback/Spinner'
import {View} from '@/ui/View'

import {PageFailure} from '../failure/PageFailure'
import {RouteLookContext} from './routeTable'
import {StandInPage} from './StandInPage'

/** Most code is there sooner. A longer wait needs a title and a way back. */
const BRIEF_WAIT_MS = 600

/**
 * A screen whose code is loaded when it is first opened:
 * `lazyScreen(() => import('@/features/garden/screens'), 'GardenScreen')`.
 * In a browser each imported file is one download, so an area lists its screens in one.
 * `preload` loads it ahead; a failure there is left to the opening, which tries again.
 * A screen that begins with a spinner of its own colour names it, so that one wait has one colour.
 */
export function lazyScreen<Name extends string, Props extends object>(
  loadArea: () => Promise<Record<NoInfer<Name>, ComponentType<Props>>>,
  name: Name,
  spinnerColor?: string,
): FunctionComponent<Props> & {preload: () => void} {
  type Loading = {Loaded?: ComponentType<Props>; hasFailed?: boolean}
  let known: Loading = {}

  const load = () =>
    loadArea().then(
      (area): Loading => (known = {Loaded: area[name]}),
      (): Loading => ({hasFailed: true}),
    )

  function LazyScreen(props: Props) {
    const [{Loaded, hasFailed}, setLoading] = useState(() => known)
    const navigation = useNavigation()

    useMountEffect(() => {
      if (!Loaded) void load().then(setLoading)
    })

    async function retry() {
      setLoading({})
      const loading = await load()
      // A browser's page may be too old to get its code. Whoever has gone elsewhere meanwhile keeps it.
      if (loading.hasFailed) await appUpdates.reloadPage(() => navigation.isFocused())
      setLoading(loading)
    }

    if (Loaded) return <Loaded {...props} />
    if (!hasFailed) return <Waiting spinnerColor={spinnerColor} />
    return (
      <StandInPage>
        <PageFailure
          text="Periksa koneksi internetmu, lalu coba lagi."
          onRetry={() => void retry()}
        />
      </StandInPage>
    )
  }

  return Object.assign(LazyScreen, {preload: () => void load()})
}

/** Bare at first: a header that the screen then replaces with its own would only flash. */
function Waiting({spinnerColor}: {spinnerColor?: string}) {
  const isLong = useHasElapsed(BRIEF_WAIT_MS)
  const {opensBare} = use(RouteLookContext)

  return (
    <StandInPage isBare={opensBare || !isLong}>
      <View size="normal" flex testID="screenLoadingTI">
        <Spinner color={spinnerColor} />
      </View>
    </StandInPage>
  )
}
