import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {aQuellipBrand} from '@/core/navigation/bannerTarget'
import type {PagedListSource} from '@/core/query/usePagedList'
import {cell, readCell, writeCell} from '@/core/state/cells'

import type {BrandRecord} from '../api/types'
import {getQuellipBrands} from './api'

/** The text that the list is asked for; the field runs ahead of it while the member types. */
export const aQuellipBrandSearch = cell('aQuellipBrandSearch', '')

export const fetchQuellipBrands = (): PagedListSource<BrandRecord> => ({
  key: ['fetchQuellipBrands', aQuellipBrandSearch],
  fetchPage: page => getQuellipBrands(page, readCell(aQuellipBrandSearch)),
})

/** Only notes the choice, as a banner does. The brand list in front takes it from there. */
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
