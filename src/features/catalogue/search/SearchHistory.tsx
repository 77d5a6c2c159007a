/*
 * Lists past entries as rows, above a picture that shows with or without them. The entries come
 * from the shared `aSearchHistory`, while folding and closing are state of this component and last
 * as long as it is mounted. A tapped row hands its entry to `searchAtOnce`, which fills
 * `aSearchVal`, and the search screen then swaps this list for the spinner or the hits.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {aSearchHistory} from '@/shared/search/searchCells'
import {SearchHistoryHeading} from '@/shared/search/SearchHistoryHeading'
import {Pressable} from '@/ui/buttons/Pressable'
import {Empty} from '@/ui/feedback/Empty'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {listedHistory} from './rules'
import {searchAtOnce} from './searchState'

/**
 * Shown while the search field is empty: the brands and stores that were opened before, and an
 * invitation to search.
 */
export function SearchHistory() {
  const history = useCellValue(aSearchHistory)
  // Closing hides the rows and leaves the stored history as it is. After a text is typed and
  // cleared, the component mounts anew and the rows are back.
  const [isShown, setShown] = useState(true)
  const [isExpanded, setExpanded] = useState(false)
  // With the history a, b, c, d the folded list is d, c, b. As 3 is less than 4, the button to
  // unfold shows; pressing it lists all four and removes the button.
  const entries = listedHistory(history, isExpanded)

  return (
    <>
      {isShown && history.length > 0 && (
        <View>
          <SearchHistoryHeading crossLabel="Tutup riwayat" onCross={() => setShown(false)} />
          {entries.map(entry => (
            <HistoryRow key={entry} entry={entry} />
          ))}
          {entries.length < history.length && (
            <Pressable
              aria-label="Lihat Semua riwayat"
              onPress={() => setExpanded(true)}
              style={[styles.row, styles.more]}
            >
              <Text type="fs14fw700PrimaryPurple">Lihat Semua</Text>
              <Icon name="iconDownPurple" size={spacings.space12} />
            </Pressable>
          )}
        </View>
      )}
      <Empty picture="emptySearchProduct" text="Cari produk yang kamu inginkan" />
    </>
  )
}

function HistoryRow({entry}: {entry: string}) {
  return (
    <Pressable testID="historyRowTI" onPress={() => searchAtOnce(entry)} style={styles.row}>
      <Icon name="iconHistory" size={spacings.space18} />
      <Text wrap type="fs16fw500White" numberOfLines={1}>
        {entry}
      </Text>
      <Icon name="iconDiagonalArrow" size={spacings.space18} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: spacings.space44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    paddingHorizontal: spacings.space16,
  },
  more: {justifyContent: 'center', gap: spacings.space6},
})
