import type {ScreenProps} from '@/core/navigation/routes'
import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'
import {withFeatureFlag} from '@/core/remoteConfig/withFeatureFlag'

import {QuellipBrandList} from './components/QuellipBrandList'
import {QuellipComingSoon} from './components/QuellipComingSoon'

const BrandsOrComingSoon = withFeatureFlag('QUELLIP')(QuellipComingSoon)(QuellipBrandList)

/**
 * The first screen of the Quellip tab, where pressing Back twice leaves the app. It can also be
 * opened above the home, where Back returns to the home.
 */
export function QuellipBrandsScreen({navigation, route}: ScreenProps<'QuellipBrands'>) {
  const isFirstInStack = navigation.getState().routes[0]?.key === route.key
  useExitOnDoubleBack(isFirstInStack)

  return <BrandsOrComingSoon />
}
