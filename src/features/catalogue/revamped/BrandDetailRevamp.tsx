import {useRoute} from '@react-navigation/native'
import {hashKey} from '@tanstack/react-query'
import {useState} from 'react'

import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import type {ListingParams} from '@/core/navigation/routes'
import {useFetched} from '@/core/query/useFetched'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {colors} from '@/ui/theme/colors'

import {useBrandBanners} from '../components/BrandBannerCarousel'
import {useDefaultFilters, type Presets} from '../state/presets'
import {BrandTopTabNavigator} from './BrandTopTabNavigator'
import {tabsOf} from './rules'
import {fetchTabCategories} from './sources'

const START_DELAY_MS = 1000

/** The products of a brand, a home section or a search, with a tab for each category. */
export function BrandDetailRevamp() {
  const params: ListingParams = useRoute().params ?? {}

  // When the open screen gets other route parameters, the page starts anew.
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

  // The preset filters that the tabs have opened with. Once set, they keep the tabs on screen while
  // `presets` or `categories` load again.
  const [opening, setOpening] = useState<Presets>()
  if (isKnown && tabs.length > 0 && !opening) setOpening(presets)

  if (opening) {
    return (
      <>
        {!hasStarted && <Spinner color={colors.primaryPurple} />}
        <BrandTopTabNavigator params={params} tabs={tabs} presets={opening} isShown={hasStarted} />
      </>
    )
  }
  if (!isKnown || !hasStarted) return <Spinner color={colors.primaryPurple} />
  return hasFailed ? <LoadFailure onRetry={categories.reload} /> : <Empty title="Tidak ada data" />
}
