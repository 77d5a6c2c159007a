import {useRoute} from '@react-navigation/native'
import {hashKey} from '@tanstack/react-query'

import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import type {ListingParams} from '@/core/navigation/routes'
import {useFetched} from '@/core/query/useFetched'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {colors} from '@/ui/theme/colors'

import {useBrandBanners} from '../components/BrandBannerCarousel'
import {useDefaultFilters} from '../state/presets'
import {BrandTopTabNavigator} from './BrandTopTabNavigator'
import {tabsOf} from './rules'
import {fetchTabCategories} from './sources'

const START_DELAY_MS = 1000

/**
 * The products of a brand, a home section or a search, in one tab for each category. It reads the
 * route that it is shown on, and fills the room under that screen's header.
 */
export function BrandDetailRevamp() {
  const params: ListingParams = useRoute().params ?? {}

  // A screen that is brought back with other parameters starts anew.
  return <ListingPage key={hashKey([params])} params={params} />
}

function ListingPage({params}: {params: ListingParams}) {
  const hasStarted = useHasElapsed(START_DELAY_MS)
  const presets = useDefaultFilters(params)
  useBrandBanners(params.brandId)
  const categories = useFetched(fetchTabCategories(params))

  const tabs = tabsOf(params, categories.data)
  const hasFailed = categories.status === 'failed'
  const isKnown = presets !== undefined && categories.status !== 'loading'

  return (
    <>
      {!(isKnown && hasStarted) && <Spinner color={colors.primaryPurple} />}
      {isKnown &&
        hasStarted &&
        tabs.length === 0 &&
        (hasFailed ? (
          <LoadFailure onRetry={categories.reload} />
        ) : (
          <Empty title="Tidak ada data" />
        ))}
      {isKnown && tabs.length > 0 && (
        <BrandTopTabNavigator params={params} tabs={tabs} presets={presets} isShown={hasStarted} />
      )}
    </>
  )
}
