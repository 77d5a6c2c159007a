import {withFeatureFlag} from '@/core/remoteConfig/withFeatureFlag'

import {QuellipBrandList} from './components/QuellipBrandList'
import {QuellipComingSoon} from './components/QuellipComingSoon'

export const QuellipBrandsScreen = withFeatureFlag('QUELLIP')(QuellipComingSoon)(QuellipBrandList)
