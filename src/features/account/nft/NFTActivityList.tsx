/*
 * Lists sample offers or listings with a status filter. The shared NFT type selects the heading,
 * the statuses and the row component together, and the status chosen in the sheet narrows the rows
 * at once. That status also appears as a chip in the bar, and pressing the chip removes it.
 */
import {ScrollView} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {FilterSection} from '@/ui/filter/FilterSection'
import {View} from '@/ui/View'

import {ItemListing, ItemOffer} from './activityRows'
import {FilterChip, SelectableChip} from './FilterChip'
import {NftFilterSheet} from './NftFilterSheet'
import {sortBy} from './nftOptions'
import {aNFTType} from './state'
import {useNftFilter, useTypeSection} from './useNftFilter'

/**
 * `statuses` serves twice, as the options in the sheet and as the data of the rows, so the filter
 * can compare the two directly.
 */
const OFFERS = {heading: 'Offers Status', statuses: ['Sent', 'Received'], Row: ItemOffer}
const LISTINGS = {heading: 'Listing Status', statuses: ['Listed', 'Delisted'], Row: ItemListing}

export function NFTActivityList() {
  const filter = useNftFilter()
  const typeSection = useTypeSection()
  // Anything but "Offers" shows listings, so "Sales" does too.
  const {heading, statuses, Row} = useCellValue(aNFTType) === 'Offers' ? OFFERS : LISTINGS
  const {status} = filter.choices
  // The statuses are repeated to give four sample rows. For offers these are Sent, Received, Sent,
  // Received, and choosing "Sent" leaves two.
  const rows = [...statuses, ...statuses].filter(row => !status || row === status)

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <FilterChip type="Asset" onPress={filter.open}>
        {status ? (
          <SelectableChip selected text={status} onPress={() => filter.toggle('status', status)} />
        ) : null}
      </FilterChip>
      <View separatorlightGrey />
      {rows.map((row, index) => (
        <Row key={index} item={row} light={index % 2 === 0} />
      ))}
      <NftFilterSheet {...filter.sheet}>
        <FilterSection item={typeSection} />
        <FilterSection item={filter.section(heading, statuses, 'status')} />
        <FilterSection item={filter.section('Contract Type', ['Single', 'Multiple'])} />
        <FilterSection item={filter.section('Sort', sortBy)} />
      </NftFilterSheet>
    </ScrollView>
  )
}
