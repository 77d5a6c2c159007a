import {FavouriteGamesInput} from '../games/FavouriteGamesInput'
import {RecommendedGames} from '../games/RecommendedGames'
import {ProfileFormScreen} from './ProfileFormScreen'
import {useProfileForm} from './useProfileForm'

/** "Rovado Zuv" in the settings: the member's favourite games. */
export function SocialHubSetting() {
  const editor = useProfileForm()

  return (
    <ProfileFormScreen type="gamefav" editor={editor}>
      <FavouriteGamesInput editor={editor.games} />
      <RecommendedGames editor={editor.games} />
    </ProfileFormScreen>
  )
}
