/*
 * Lets the user change a store's filters in a sheet and hands the changes over on apply. What it
 * draws is `pending`, the applied choices with the local `changes` laid over them, and the chips
 * write to `changes` through `change`. The `title` state leads from the sections to the full
 * options of one section and back.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useGetFilterData} from '@/shared/filter/useGetFilterData'
import {sortAndRatingSections} from '@/shared/listing/sections'
import {Pressable} from '@/ui/buttons/Pressable'
import {FilterSectionList, SECTIONS_TITLE} from '@/ui/filter/FilterSectionList'
import {FilterSheet} from '@/ui/filter/FilterSheet'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {DEFAULT_CHOICES, type StoreChoices} from './filters'
import type {StorePage} from './storeProfileState'

type Props = {
  page: Pick<StorePage, 'brands' | 'categories'>
  applied: StoreChoices
  onApply: (choices: Partial<StoreChoices>) => void
  onClose: () => void
}

/** Mounted only while it is open, so that closing the sheet drops choices that were not applied. */
export function StoreFilterSheet({page, applied, onApply, onClose}: Props) {
  const [title, setTitle] = useState(SECTIONS_TITLE)
  const [changes, setChanges] = useState<Partial<StoreChoices>>({})
  // A key in `changes` wins even when its value is false, so a filter can be switched off too:
  // applied `kilat: true` with a change to false gives false.
  const pending = {...applied, ...changes}
  const change = (more: Partial<StoreChoices>) => setChanges(current => ({...current, ...more}))

  const brands = useGetFilterData(page.brands, pending.brand, brand => change({brand}))
  const categories = useGetFilterData(page.categories, pending.category, category =>
    change({category}),
  )
  // Writes the opposite of the pending value. The two labels are separate keys, so both chips can
  // be selected together.
  const deliveryChip = (text: string, label: 'instant' | 'kilat') => ({
    text,
    selected: pending[label],
    onPress: () => change({[label]: !pending[label]}),
  })

  // Applies the defaults at once, without a press on the apply button. The local changes are
  // dropped as well, so they can't lie over the defaults.
  function reset() {
    setChanges({})
    onApply(DEFAULT_CHOICES)
  }

  // Apply passes just the changes, and the caller has to merge them with what it already holds.
  // `setVisible` leads straight to `onClose`, since a mounted sheet is already open.
  return (
    <FilterSheet
      visible
      setVisible={onClose}
      onApply={() => onApply(changes)}
      onReset={reset}
      applyPreset="button40GreenPrimary"
      customHeaderText={() => <Title title={title} onBack={() => setTitle(SECTIONS_TITLE)} />}
    >
      <FilterSectionList
        customShowMoreTitle={title}
        customShowMore={setTitle}
        modalFilterData={[
          {title: 'Brand', options: brands.chipsData, moreOptions: brands.data},
          {title: 'Kategori', options: categories.chipsData, moreOptions: categories.data},
          {
            title: 'Jenis Pengiriman',
            options: [deliveryChip('Instant', 'instant'), deliveryChip('Proses Kilat', 'kilat')],
          },
          ...sortAndRatingSections(pending, change),
        ]}
      />
    </FilterSheet>
  )
}

/**
 * A plain heading over the sections, but a back button such as "Pilih Brand" inside one. Going
 * back resets the title alone, so the pending choices stay.
 */
function Title({title, onBack}: {title: string; onBack: () => void}) {
  return title === SECTIONS_TITLE ? (
    <Text role="heading" type="fs16fw600White">
      {title}
    </Text>
  ) : (
    <Pressable hitSlop={spacings.space12} onPress={onBack} style={styles.back}>
      <Icon name="iconArrowWhite" size={spacings.space12} />
      <Text type="fs16fw600White">{`Pilih ${title}`}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  back: {flexDirection: 'row', alignItems: 'center', gap: spacings.space10},
})
