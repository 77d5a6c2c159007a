import {Chip} from '@/ui/buttons/Chip'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {GamesEditor} from './useFavouriteGames'

/** A few games to add with one tap. */
export function RecommendedGames({editor: {suggestions, add}}: {editor: GamesEditor}) {
  if (suggestions.length === 0) return null

  return (
    <View size="plain" gap={spacings.space8}>
      <Text type="fs16fw600White">Rekomendasi Game</Text>
      <View row wrap size="plain" gap={spacings.space8}>
        {suggestions.map(game => (
          <Chip key={game.game_id} isAddRightIcon id={game} text={game.game_name} onPress={add} />
        ))}
      </View>
    </View>
  )
}
