/*
 * Suggests games from the full catalogue as chips that add themselves to the shared editor. The
 * suggestions are worked out on each render, so an added game leaves the row and another can take
 * its place.
 */
import {useFetched} from '@/core/query/useFetched'
import {Chip} from '@/ui/buttons/Chip'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {fetchGamePreference} from './gamesApi'
import {suggestGames} from './rules'
import type {GamesEditor} from './useFavouriteGames'

export function RecommendedGames({editor}: {editor: GamesEditor}) {
  const catalogue = useFetched(fetchGamePreference()).data ?? []
  // An empty catalogue, as before it has loaded, gives no suggestions and hides the heading too.
  const suggestions = suggestGames(catalogue, {chosen: editor.games, removed: editor.removed})
  // Adding a game before the member's own games have loaded would replace them.
  if (editor.isLoading || suggestions.length === 0) return null

  return (
    <View gap={spacings.space8}>
      <Text type="fs16fw600White">Rekomendasi Game</Text>
      <View row wrap gap={spacings.space8}>
        {suggestions.map(game => (
          <Chip
            key={game.game_id}
            isAddRightIcon
            id={game}
            text={game.game_name}
            onPress={editor.add}
          />
        ))}
      </View>
    </View>
  )
}
