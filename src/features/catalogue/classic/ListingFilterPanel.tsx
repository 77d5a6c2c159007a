/*
 * Draws the title of a listing with a filter button, and the sheet of fields which that button
 * opens. The ids fixed by the listing go into `useFilterDraft`, and the draft that comes back is
 * shared by the fields in the sheet, which show its pending choices and send their changes to it.
 * "Terapkan" and "Reset" act on the draft and then close the sheet, whereas dismissing only closes
 * it.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {GRID_MARGIN} from '@/shared/listing/Grid'
import {Pressable} from '@/ui/buttons/Pressable'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aCategoriesSearchProducts} from '../state/categories'
import {FeatureFilterOptions, PriceFields, RatingOption, SortOptions} from './panel/fields'
import {FilterDrawer} from './panel/FilterDrawer'
import {FilterPickers} from './panel/FilterPickers'
import {useFilterDraft, type OwnFilters} from './panel/useFilterDraft'
import {offersInstant, offersKilat} from './rules'

type Props = {
  /** The category, brand or home section whose products are listed. Search results have none. */
  categoryId?: string
  brand_id?: string
  slug?: string
  /** The title is `brandName`, else `categoryName`, else "Daftar Produk". */
  brandName?: string
  /**
   * An empty name counts as missing, because the title falls back with `||`: a `brandName` of ""
   * with the `categoryName` "Top Up" gives "Top Up".
   */
  categoryName?: string
  /**
   * Puts a shimmer in place of the title alone, so the filter button can be used in the meantime.
   */
  isTitleLoading?: boolean
  /** Whether the remote switches allow the filters "Instant" and "Proses Kilat". */
  isInstantFilterActive?: boolean
  isKilatFilterActive?: boolean
  own?: OwnFilters
}

/** Keep this component mounted while the listing reloads, or the open filter sheet would close. */
export function ListingFilterPanel({
  categoryId,
  brand_id,
  slug,
  brandName,
  categoryName,
  isTitleLoading,
  isInstantFilterActive = false,
  isKilatFilterActive = false,
  own,
}: Props) {
  // The sheet is mounted only while this is true, so state inside it, such as an open dropdown,
  // ends with it. The draft is held out here and survives the closing.
  const [isOpen, setIsOpen] = useState(false)
  // These ids decide which pickers the panel starts with. A category's listing opens with its
  // brands, for example, and search results, which have no ids, open with the categories.
  const draft = useFilterDraft({categoryId, brandId: brand_id, slug}, own)
  // Both feature filters are judged by the pending category and not the applied one, so their
  // checkboxes follow a pick at once. With no fixed category, and 3 picked from the listed 2 and
  // 3, "Instant" is offered and "Proses Kilat" is not. The remote switch has to allow a filter as
  // well.
  const offering = {
    fixedCategoryId: categoryId,
    pendingCategoryId: draft.pending.category.id,
    listed: draft.options.category,
    known: useCellValue(aCategoriesSearchProducts),
  }

  // Unapplied choices are dropped on opening, not on closing, since another listing may change the
  // applied filters in between.
  function open() {
    draft.dropUnapplied()
    setIsOpen(true)
  }

  // Dismissing passes no action, which leaves the unapplied choices in the draft until the next
  // opening drops them.
  function closeWith(action?: () => void) {
    action?.()
    setIsOpen(false)
  }

  return (
    <View row testID="listingFilterPanelTI" style={styles.row}>
      {isTitleLoading ? (
        <View flex>
          <Shimmer width={spacings.space100} height={spacings.space20} />
        </View>
      ) : (
        <Text wrap role="heading" type="fs18fw700White" numberOfLines={2}>
          {brandName || categoryName || 'Daftar Produk'}
        </Text>
      )}
      <Pressable aria-label="Filter" aria-expanded={isOpen} onPress={open} style={styles.button}>
        <Text type="fs14fw600White">Filter</Text>
        <Icon name="iconFilter" size={spacings.space16} />
      </Pressable>
      {isOpen && (
        <FilterDrawer
          onApply={() => closeWith(draft.apply)}
          onReset={() => closeWith(draft.reset)}
          onDismiss={() => closeWith()}
        >
          <SortOptions draft={draft} />
          <FilterPickers draft={draft} />
          <RatingOption draft={draft} />
          <FeatureFilterOptions
            draft={draft}
            hasInstant={isInstantFilterActive && offersInstant(offering)}
            hasKilat={isKilatFilterActive && offersKilat(offering)}
          />
          <PriceFields draft={draft} />
        </FilterDrawer>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', paddingHorizontal: GRID_MARGIN, paddingVertical: spacings.space8},
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space6,
    height: spacings.space36,
    marginLeft: spacings.space12,
    paddingHorizontal: spacings.space12,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundImage,
  },
})
