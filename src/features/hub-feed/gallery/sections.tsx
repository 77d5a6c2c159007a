/*
 * Draws a gallery section in two forms from the same GallerySection: a preview of the first tiles
 * with a way to see all, and a full list in two columns with a row that leads back. The caller
 * supplies the paged list and the function that draws a tile, so nothing here depends on the kind
 * of media. The preview handles loading, failure and emptiness itself, while the full form leaves
 * the states of the list to ListView.
 */
import type {ReactElement} from 'react'
import {StyleSheet} from 'react-native'

import type {PagedList} from '@/core/query/usePagedList'
import {Pressable} from '@/ui/buttons/Pressable'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {ListView} from '@/ui/list/ListView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {COLUMN_GAP, COLUMN_WIDTH, PAGE_MARGIN, Section, TwoColumns} from '../dashboard/layout'
import type {GalleryItem} from './api'
import {PICTURE_HEIGHT} from './tiles'

/**
 * The most tiles a preview shows: with 15 rows loaded it draws 4, with 3 it draws 3.
 */
const PREVIEW_COUNT = 4

export type GallerySection = {
  title: string
  emptyText: string
  list: PagedList<GalleryItem>
  /**
   * The index is the item's place in list.rows in both forms, so a caller may use it to find the
   * item again.
   */
  renderTile: (item: GalleryItem, index: number) => ReactElement
}

export function SectionPreview({onShow, ...section}: GallerySection & {onShow: () => void}) {
  return (
    <Section title={section.title} onSeeAll={onShow}>
      <FirstTiles {...section} />
    </Section>
  )
}

function FirstTiles({list, emptyText, renderTile}: GallerySection) {
  // The status is checked before the rows, so the empty text appears only when the list is neither
  // loading nor failed.
  if (list.status === 'loading') return <TileShimmers />
  if (list.status === 'failed') return <LoadFailure onRetry={list.reload} />
  if (list.rows.length === 0) return <NoTiles text={emptyText} />

  return (
    <TwoColumns>
      {list.rows.slice(0, PREVIEW_COUNT).map((item, index) => (
        <View key={keyOf(item, index)} width={COLUMN_WIDTH}>
          {renderTile(item, index)}
        </View>
      ))}
    </TwoColumns>
  )
}

export function WholeSection({
  title,
  emptyText,
  list,
  renderTile,
  onHide,
}: GallerySection & {onHide: () => void}) {
  // The tiles get their side spacing from the cell around them, not from a column width as in the
  // preview.
  return (
    <>
      <Pressable onPress={() => onHide()} style={styles.backRow}>
        <Icon name="iconArrowWhite" size={spacings.space18} />
        <Text type="fs18fw700White">{title}</Text>
      </Pressable>
      <ListView
        list={list}
        columns={2}
        keyExtractor={keyOf}
        renderItem={(item, index) => <View style={styles.cell}>{renderTile(item, index)}</View>}
        empty={<NoTiles text={emptyText} />}
        contentContainerStyle={content}
      />
    </>
  )
}

/** The id alone is no key: a post with several photos gives several rows with its id. */
const keyOf = ({id_feed}: GalleryItem, index: number) => `${id_feed}-${index}`

/**
 * Has the column width and picture height of real tiles, so the page shifts less when they arrive.
 */
const TileShimmers = () => (
  <TwoColumns>
    <Shimmer width={COLUMN_WIDTH} height={PICTURE_HEIGHT} borderRadius={radius.round15} />
    <Shimmer width={COLUMN_WIDTH} height={PICTURE_HEIGHT} borderRadius={radius.round15} />
  </TwoColumns>
)

const NoTiles = ({text}: {text: string}) => (
  <Text center type="fs16fw500DarkGrey" paddingVertical={spacings.space40}>
    {text}
  </Text>
)

/**
 * Each cell adds half a gap on both sides, which puts a full gap between neighbours but also half
 * a gap at the outer edges. Taking that half off the margin keeps the tiles in line with the rest
 * of the page: with a margin of 16 and a gap of 10, 11 + 5 gives 16 again.
 */
const content = {paddingHorizontal: PAGE_MARGIN - COLUMN_GAP / 2, paddingBottom: spacings.space60}

const styles = StyleSheet.create({
  backRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    padding: PAGE_MARGIN,
    paddingBottom: spacings.space12,
  },
  cell: {paddingHorizontal: COLUMN_GAP / 2, paddingBottom: COLUMN_GAP},
})
