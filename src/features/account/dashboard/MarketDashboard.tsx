import {withFeatureFlag} from '@/core/remoteConfig/withFeatureFlag'

import {MarketDashboardLegacy} from './legacy/MarketDashboardLegacy'
import {MarketDashboardRevamp} from './revamped/MarketDashboardRevamp'

/** The member's own overview of orders and wallet. */
export const MarketDashboard =
  withFeatureFlag('REVAMP_MARKETPLACE')(MarketDashboardLegacy)(MarketDashboardRevamp)
