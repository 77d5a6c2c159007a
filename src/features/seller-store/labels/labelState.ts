import type {FetchSource} from '@/core/query/useFetched'

import {getLabelStanding, type LabelStanding, type ServiceLabel} from './labelApi'

/** For the request pages, the dashboard's banners and the switches of a variation. */
export const fetchLabelStanding = (label: ServiceLabel): FetchSource<LabelStanding> => ({
  key: ['labelStanding', label],
  fetch: () => getLabelStanding(label),
})
