/*
 * Offers games for the text in the search field, first from the catalogue filtered on the device,
 * then from a request with the text itself. Games that are already chosen drop out of either
 * source, and a press hands the row's game to the parent. When nothing is left to offer, one line
 * shows a spinner, a retry link or a not-found text.
 */
import {StyleSheet} from 'react-native'

import {useDebouncedValue} from '@/core/hooks/useDebounce'
import type {GamePreference} from '@/core/member/types'
import {useFetched} from '@/core/query/useFetched'
import {TextLink} from '@/ui/buttons/TextLink'
import {Spinner} from '@/ui/feedback/Spinner'
import {Revealed} from '@/ui/form/RevealingScroll'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ChoiceList} from '../ChoiceList'
import {fetchGamePreference} from './gamesApi'
import {namedLike, without} from './rules'
import type {GamesEditor} from './useFavouriteGames'

const TYPING_PAUSE_MS = 500
/**
 * A single letter can match most of the catalogue. All rows are drawn at once, so their number is
 * limited.
 */
const MOST_ROWS = 50

type Props = {editor: GamesEditor; onPress: (game: GamePreference) => void}

/**
 * The games that match the typed text. Matches from the loaded catalogue show until the server's
 * results arrive.
 */
export function GameDropdown({editor: {input, games}, onPress}: Props) {
  const catalogue = useFetched(fetchGamePreference()).data ?? []
  // After a change the debounced value still holds the earlier text, so the two differ until
  // typing has paused.
  const isTyping = useDebouncedValue(input, TYPING_PAUSE_MS) !== input
  // No query is passed while the member types, so half-typed text isn't searched for.
  const search = useFetched(isTyping ? undefined : fetchGamePreference(input))
  // An empty result from the server also replaces the local matches, because `??` falls back only
  // on null or undefined. Chosen games go out before the cut, so they don't use up rows.
  const offer = without(search.data ?? namedLike(catalogue, input), games).slice(0, MOST_ROWS)

  return (
    <Revealed style={styles.panel}>
      {offer.length > 0 ? (
        <ChoiceList choices={offer} nameOf={game => game.game_name} onChoose={onPress} />
      ) : (
        <View style={styles.line}>
          {isTyping || search.isFetching ? (
            <Spinner inline />
          ) : search.hasFailed ? (
            <TextLink text="Coba Lagi" type="fs16fw600Primary" onPress={search.reload} />
          ) : (
            <Text type="fs14fw600DarkGrey">Game tidak ditemukan</Text>
          )}
        </View>
      )}
    </Revealed>
  )
}

const styles = StyleSheet.create({
  panel: {
    marginTop: spacings.space4,
    borderRadius: radius.round7,
    backgroundColor: colors.backgroundProduct,
  },
  line: {minHeight: spacings.space44, justifyContent: 'center', alignItems: 'center'},
})
