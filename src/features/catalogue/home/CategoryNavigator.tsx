/*
 * Turns the state of the category request into a page: a placeholder while it loads, a retry panel
 * when it has failed or been refused, and the tabs once it is ready. `CategoryTab` takes no props
 * and asks for the same `fetchCategory()` itself, so this page uses just the status and `reload`.
 */
import {useFetched} from '@/core/query/useFetched'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {Screen} from '@/ui/layout/Screen'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {BrandsShimmer} from '../components/shimmers'
import {fetchCategory} from '../state/home'
import {CategoryTab} from './CategoryTab'

/** The categories and their brands as a page. Kept for later use: no route opens it yet. */
export function CategoryNavigator() {
  const {status, reload} = useFetched(fetchCategory())

  return (
    <Screen>
      {status === 'loading' && <ShimmerPage />}
      {(status === 'failed' || status === 'refused') && <LoadFailure onRetry={reload} />}
      {status === 'ready' && <CategoryTab />}
    </Screen>
  )
}

function ShimmerPage() {
  return (
    <>
      <IconShimmer />
      <BrandsShimmer />
    </>
  )
}

function IconShimmer() {
  return (
    <View
      size="normal"
      row
      gap={spacings.space8}
      paddingHorizontal={spacings.space16}
      style={clipped}
    >
      {Array.from({length: 6}, (_, index) => (
        <Shimmer key={index} width={spacings.space80} height={spacings.space80} />
      ))}
    </View>
  )
}

/**
 * Cuts off the icons that don't fit into the width, so that six of them can fill a narrow screen.
 */
const clipped = {overflow: 'hidden'} as const
