import type {ScreenProps} from '@/core/navigation/routes'
import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'
import {withFeatureFlag} from '@/core/remoteConfig/withFeatureFlag'

import {QuellipBrandList} from './components/QuellipBrandList'
import {QuellipComingSoon} from './components/QuellipComingSoon'

const BrandsOrComingSoon = withFeatureFlag('QUELLIP')(QuellipComingSoon)(QuellipBrandList)

export function QuellipBrandsScreen({navigation, route}: ScreenProps<'QuellipBrands'>) {
  // False if the screen was opened above the home: Back then returns there instead of closing the
  // app.
  const isFirstInStack = navigation.getState().routes[0]?.key === route.key
  useExitOnDoubleBack(isFirstInStack)

  return <BrandsOrComingSoon />
}
