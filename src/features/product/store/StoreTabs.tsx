/*
 * Builds the two tabs of a store's page for `TopTabs` and hands the pressed id back to the caller,
 * who holds the selection.
 */
import {TopTabs} from '@/ui/tabs/TopTabs'
import {images} from '@/ui/theme/images'

export type StoreTab = 'products' | 'reviews'

type Props = {
  selected: StoreTab
  /** Undefined when the reviews failed to load. */
  reviewCount: number | undefined
  onChoose: (tab: StoreTab) => void
}

export function StoreTabs({selected, reviewCount, onChoose}: Props) {
  // A count of 0 still reads "Ulasan (0)"; only an undefined count drops the brackets.
  const tabs = [
    {
      id: 'products',
      name: 'Produk',
      icon: selected === 'products' ? images.iconPackageGreen : images.iconPackageDarkGrey,
    },
    {
      id: 'reviews',
      name: reviewCount === undefined ? 'Ulasan' : `Ulasan (${reviewCount})`,
      icon: selected === 'reviews' ? images.iconStarActive : images.iconStarDarkGrey,
    },
  ]

  // The cast holds only while each id above is a member of `StoreTab`.
  return <TopTabs tabs={tabs} selectedId={selected} onPress={id => onChoose(id as StoreTab)} />
}
