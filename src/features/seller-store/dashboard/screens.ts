/*
 * Chooses the seller's store screen by the flag `REVAMP_STORE`. The legacy screen is passed first
 * and the revamped one second, and swapping them would reverse the flag.
 */
import {withFeatureFlag} from '@/core/remoteConfig/withFeatureFlag'

import {MyStoreLegacy} from './legacy/MyStoreLegacy'
import {StoreDashboardRevamp} from './revamped/StoreDashboardRevamp'

export const MyStoreScreen = withFeatureFlag('REVAMP_STORE')(MyStoreLegacy)(StoreDashboardRevamp)
