import type {FilterSectionData} from '@/ui/filter/types'
import {images} from '@/ui/theme/images'

import {DefaultDataFilters, isSameSort, type SortValue} from './choices'

const SORT_CHIP_LIMIT = 3

type Choices = {sort: SortValue; star: boolean}

/** The last two sections of the filter sheets for a brand and for a store. */
export const sortAndRatingSections = (
  pending: Choices,
  onChange: (change: Partial<Choices>) => void,
): FilterSectionData[] => [
  {
    title: 'Urutkan',
    options: DefaultDataFilters.slice(0, SORT_CHIP_LIMIT).map(({name, value}) => ({
      text: name,
      selected: isSameSort(value, pending.sort),
      onPress: () => onChange({sort: value}),
    })),
  },
  {
    title: 'Rating Produk',
    options: [
      {
        text: '4 ke atas',
        iconLeft: images.iconFullStar,
        selected: pending.star,
        onPress: () => onChange({star: !pending.star}),
      },
    ],
  },
]
