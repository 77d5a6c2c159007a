/*
 * Exports the cart, with one feature flag choosing between two implementations.
 */
import {withFeatureFlag} from '@/core/remoteConfig/withFeatureFlag'

import {LegacyCart} from './legacy/LegacyCart'
import {RevampCart} from './revamped/RevampCart'

export const Cart = withFeatureFlag('REVAMP_CART')(LegacyCart)(RevampCart)
