/*
 * Renders the hits of a search in two sections, brands and stores, or a notice when both are
 * empty. Each section gets its own opener, and a tap goes through `open`, which records the hit in
 * the search state before the route changes.
 */
import {Keyboard, StyleSheet} from 'react-native'

import {openRoute, pushRoute} from '@/core/navigation/openRoute'
import {Pressable} from '@/ui/buttons/Pressable'
import {Empty} from '@/ui/feedback/Empty'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {BrandHit, SearchHit, SearchHits, StoreHit} from './api'
import {recordHit} from './searchState'

export function SearchResults({brand, store}: SearchHits) {
  if (!brand.length && !store.length) {
    return <Empty picture="variationNoData" title="Ooops!" text="Hasil pencarian tidak ditemukan" />
  }
  return (
    <>
      <SearchResultSection title="Brand" hits={brand} onOpen={openBrand} />
      <SearchResultSection title="Toko" hits={store} onOpen={openStore} />
    </>
  )
}

const openBrand = (hit: BrandHit) =>
  openRoute('BrandDetail', {brandId: hit.id, brandName: hit.name})

const openStore = ({slug}: StoreHit) => pushRoute('Store', {slug})

type SectionProps<Hit> = {title: string; hits: Hit[]; onOpen: (hit: Hit) => void}

/**
 * `Hit` ties the list to its opener, so `openStore` gets hits that have a `slug` and `openBrand`
 * gets hits that have an `id`.
 */
function SearchResultSection<Hit extends SearchHit>({title, hits, onOpen}: SectionProps<Hit>) {
  if (!hits.length) return null

  function open(hit: Hit) {
    Keyboard.dismiss()
    // Recording comes before opening. It writes the name to `aSearchVal`, and if the new route
    // unmounts the search screen, `clearSearch` empties that cell afterwards. In the other order
    // the name could be left behind.
    recordHit(hit)
    onOpen(hit)
  }

  // Two hits may share a name, so the index is part of the key: two called Mobara become Mobara-0
  // and Mobara-1.
  return (
    <View marginBottom={spacings.space8}>
      <Text role="heading" type="fs18fw700White" style={styles.title}>
        {title}
      </Text>
      {hits.map((hit, index) => (
        <SearchThumbRow key={`${hit.name}-${index}`} hit={hit} onPress={() => open(hit)} />
      ))}
    </View>
  )
}

function SearchThumbRow({hit, onPress}: {hit: SearchHit; onPress: () => void}) {
  return (
    <Pressable onPress={onPress} style={styles.row}>
      <Image source={{uri: hit.photo ?? ''}} resizeMode="cover" style={styles.thumb} />
      <Text wrap type="fs16fw600White" numberOfLines={2}>
        {hit.name}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  title: {paddingHorizontal: spacings.space16, paddingVertical: spacings.space10},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space6,
  },
  thumb: {
    width: spacings.space48,
    height: spacings.space48,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundImage,
  },
})
