/*
 * Shows the sample NFTs as a wrapping grid of cards, with a filter bar above and a filter sheet.
 * The sheet mixes the shared type with sections held by `useNftFilter`, each under its own title,
 * so every title has to differ from the others.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {FilterSection} from '@/ui/filter/FilterSection'
import {TextInput} from '@/ui/input/TextInput'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {NFTDummy} from '../sampleRecords'
import {FilterChip} from './FilterChip'
import {NFTCard} from './NFTCard'
import {NftFilterSheet} from './NftFilterSheet'
import {sortBy} from './nftOptions'
import {useNftFilter, useTypeSection} from './useNftFilter'

const CATEGORIES = [
  'Art',
  'Collectibles',
  'Music',
  'Photography',
  'Sports',
  'Utility',
  'Legenda Rimba',
]

export function NFTAssetGrid() {
  const filter = useNftFilter()
  // The type lives in a shared cell, not in `filter`. Picking an activity type such as "Offers"
  // makes `OthersNFT` replace this grid, which also drops the local choices and the open sheet.
  const typeSection = useTypeSection()

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <FilterChip type="Asset" onPress={filter.open} />
      <View row wrap style={styles.grid}>
        {NFTDummy.map((item, index) => (
          <NFTCard key={index} item={item} />
        ))}
      </View>
      <NftFilterSheet {...filter.sheet}>
        <FilterSection item={typeSection} />
        <FilterSection item={filter.section('Currency', ['$NXA'])} />
        <View row style={styles.prices}>
          <View flex>
            <TextInput label="Price" placeholder="Min" keyboardType="numeric" />
          </View>
          <View flex>
            <TextInput placeholder="Max" keyboardType="numeric" />
          </View>
        </View>
        <FilterSection item={filter.section('Categories', CATEGORIES)} />
        <FilterSection item={filter.section('Contract Type', ['Single', 'Multiple'])} />
        <FilterSection item={filter.section('Sort', sortBy)} />
      </NftFilterSheet>
    </ScrollView>
  )
}

/**
 * The "Max" field has no label, so the price fields are aligned at their bottom edges to put the
 * two inputs on one line.
 */
const styles = StyleSheet.create({
  grid: {gap: spacings.space15, padding: spacings.space15, paddingTop: spacings.space5},
  prices: {alignItems: 'flex-end', gap: spacings.space10, paddingTop: spacings.space10},
})
