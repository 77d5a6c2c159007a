import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {aQuellipBrand} from '@/core/navigation/bannerTarget'
import type {PagedListSource} from '@/core/query/usePagedList'
import {cell, readCell, writeCell} from '@/core/state/cells'

import type {BrandRecord} from '../api/types'
import {getQuellipBrands} from './api'

/** Changes only when the member pauses typing, so that not every letter sends a request. */
export const aQuellipBrandSearch = cell('aQuellipBrandSearch', '')

export const fetchQuellipBrands = (): PagedListSource<BrandRecord> => ({
  key: ['fetchQuellipBrands', aQuellipBrandSearch],
  fetchPage: page => getQuellipBrands(page, readCell(aQuellipBrandSearch)),
})

/** Choosing a brand opens its checkout: see `useOpenChosenBrand`. */
export function chooseBrand({brand_id, brand_name}: BrandRecord) {
  writeCell(aQuellipBrand, {
    brandSlug: (brand_name ?? '').replaceAll(' ', '-'),
    brandId: brand_id ?? '',
  })
  void AnalyticsMonitoring.logEvent(AnalyticsMonitoringEvent.name.quellip, {
    brand_id,
    brand_name,
    type: 'inapp',
  })
}
