import {FavouriteGamesInput} from '../games/FavouriteGamesInput'
import {RecommendedGames} from '../games/RecommendedGames'
import {ProfileFormScreen} from './ProfileFormScreen'
import {useProfileForm} from './useProfileForm'

/** The settings page "Rovado Zuv", on which members choose their favourite games. */
export function SocialHubSetting() {
  const editor = useProfileForm()

  return (
    <ProfileFormScreen type="gamefav" editor={editor}>
      <FavouriteGamesInput editor={editor.games} />
      <RecommendedGames editor={editor.games} />
    </ProfileFormScreen>
  )
}
