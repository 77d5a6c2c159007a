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

/**
 * A loading screen without a header shows only a spinner for this time, then also a title and a
 * back arrow.
 */
const BRIEF_WAIT_MS = 600

/**
 * A screen whose code is loaded when it is first opened:
 * `lazyScreen(() => import('@/features/garden/screens'), 'GardenScreen')`.
 */
export function lazyScreen<Name extends string, Props extends object>(
  loadArea: () => Promise<Record<NoInfer<Name>, ComponentType<Props>>>,
  name: Name,
  /**
   * The spinner's colour while the code loads. Pass that of the screen's own spinner, so that it
   * doesn't change.
   */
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
      // An old page in a browser may need code that the server no longer has.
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

/**
 * Only a spinner at first: a header would flash, since the screen soon replaces it with its own.
 */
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
