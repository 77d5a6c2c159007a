/*
 * Draws the collection page: a bar with the chosen contract, a list of sample collections and the
 * filter sheet. The two sections of the sheet keep their choice in different places. The contract
 * goes to a cell that the bar reads as well, while the sort order stays in the state of
 * `useNftFilter` and ends when the page unmounts.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {FilterSection} from '@/ui/filter/FilterSection'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {FilterChip} from './FilterChip'
import {NftFilterSheet} from './NftFilterSheet'
import {sortBy} from './nftOptions'
import {aSelectedContractNFT} from './state'
import {chipSection, useNftFilter} from './useNftFilter'

const CONTRACTS = ['Single Contract', 'Multiple Contract'] as const
/**
 * Leaves four of the five shared sort options.
 */
const SORTS = sortBy.filter(sort => sort !== 'Lowest Floor Price')
/**
 * The number of identical sample rows, which need no key better than their index because they
 * never move.
 */
const SAMPLE_COUNT = 6

export function Collection() {
  const filter = useNftFilter()
  // Built with `chipSection` directly, not with `filter.section`, so the choice is written to the
  // cell. One contract therefore stays chosen: pressing it again writes the same value. It is also
  // left out of the count and survives a reset. Choosing "Multiple Contract" and then "Newest"
  // gives "Apply (1)", not 2.
  const typeSection = chipSection('Type', CONTRACTS, useCellValue(aSelectedContractNFT), contract =>
    writeCell(aSelectedContractNFT, contract),
  )

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <FilterChip type="Collection" onPress={filter.open} />
      <View style={styles.list}>
        <Button preset="button50activesuccess" text="+ Add New Collection" />
        {Array.from({length: SAMPLE_COUNT}, (_, index) => (
          <CollectionRow key={index} />
        ))}
      </View>
      <NftFilterSheet {...filter.sheet}>
        <FilterSection item={typeSection} />
        <FilterSection item={filter.section('Sort', SORTS)} />
      </NftFilterSheet>
    </ScrollView>
  )
}

/**
 * Takes no props, since its texts and picture are fixed samples.
 */
function CollectionRow() {
  return (
    <View row style={styles.card}>
      <Image source={images.illustrationDefaultAvatar} resizeMode="cover" style={styles.picture} />
      <View flex justifyContent="space-between" gap={spacings.space2}>
        <Text type="fs16fw700White">Low Polies</Text>
        <Text type="fs14fw500DarkGrey">Created at 24 Mar 2022</Text>
        <Text type="fs14fw600White">20 Item</Text>
        <View row gap={spacings.space10}>
          <Button flex preset="button35borderDarkGrey" text="Edit" />
          <Button flex preset="button35borderDarkGrey" text="Earning" />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  list: {gap: spacings.space10, padding: spacings.space15, paddingTop: spacings.space0},
  card: {
    gap: spacings.space20,
    padding: spacings.space10,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundProduct,
  },
  picture: {
    width: spacings.space100,
    height: spacings.space100,
    borderRadius: radius.round5,
    backgroundColor: colors.backgroundCard,
  },
})
