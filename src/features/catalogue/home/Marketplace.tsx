/*
 * Puts the header above one of two bodies, which the `aSelectedHomeChips` cell chooses.
 * `useScrollOffset` links the two parts: the section list reports its scrolling to `onScroll`, and
 * the header fades by the resulting `offset`.
 */
import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'
import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'

import {aSelectedHomeChips} from '../state/home'
import {CategoryTab} from './CategoryTab'
import {HEADER_FADE_LENGTH, MarketplaceHeader} from './components/MarketplaceHeader'
import {ExploreSections} from './ExploreSections'
import {useScrollOffset} from './useScrollOffset'

/** The home: the first screen of the app, the same for guests and members. */
export function Marketplace() {
  const chip = useCellValue(aSelectedHomeChips)
  // `CategoryTab` doesn't get the handler, so scrolling its brands leaves the header's background
  // as it is.
  const {offset, onScroll} = useScrollOffset('y', HEADER_FADE_LENGTH)
  useExitOnDoubleBack()

  // No edges are requested, because the header adds the top inset as its own padding.
  return (
    <Screen edges={[]} testID="marketplaceTI">
      <MarketplaceHeader scrollOffset={offset} />
      {chip === 'Explore' && <ExploreSections onScroll={onScroll} />}
      {chip === 'Kategori' && <CategoryTab />}
    </Screen>
  )
}
