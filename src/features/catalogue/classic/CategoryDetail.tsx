/*
 * Chooses between two pages for a category by a remote switch, and contains the classic one. That
 * page turns its filters and the category id into the source of a `ClassicListing`, and passes the
 * filter panel in as the header that scrolls with the products.
 */
import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import type {RouteParams, ScreenProps} from '@/core/navigation/routes'
import {useSwitch} from '@/core/remoteConfig/values'

import {generateParamFilter} from '../rules'
import {useFreshFilters} from '../state/filters'
import {fetchListDetailCategory} from '../state/listings'
import {CategoryBrandList} from './CategoryBrandList'
import {ClassicListing, OPENING_MS} from './ClassicListing'
import {ListingFilterPanel} from './ListingFilterPanel'
import {useFeatureSwitches} from './useFeatureSwitches'

/** A category: a list of its brands in the revamped design, its products in the classic one. */
export function CategoryDetail({route: {params}}: ScreenProps<'CategoryDetail'>) {
  const Page = useSwitch('REVAMP_BRANDS') ? CategoryBrandList : CategoryProductGrid
  // The key mounts the page anew for another category. Without it, state such as the search text
  // would carry over and the mount effects that report to analytics wouldn't run again.
  return <Page key={params.categoryId} {...params} />
}

function CategoryProductGrid(params: RouteParams['CategoryDetail']) {
  const filters = useFreshFilters({keep: ['category']})
  const switches = useFeatureSwitches()

  useMountEffect(() => {
    const report = () =>
      void AnalyticsMonitoring.logEvent(AnalyticsMonitoringEvent.name.categoryDetail, params)
    // Analytics counts a visit only once the products have replaced the placeholder.
    const timer = setTimeout(report, OPENING_MS)
    // Leaving early cancels the report: a visit of 600 ms ends before the timer's 1000 ms and
    // isn't logged.
    return () => clearTimeout(timer)
  })

  return (
    <ClassicListing
      source={fetchListDetailCategory(generateParamFilter(filters, {category: params.categoryId}))}
      header={<ListingFilterPanel {...params} {...switches} />}
    />
  )
}
