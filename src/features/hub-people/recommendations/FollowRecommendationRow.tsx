/*
 * Shows one recommended member as a `PersonRow` with a follow button, the username and the
 * favourite games, which `joinNames` turns into one phrase: games A and B read "Menyukai A dan B".
 */
import {ButtonFollow} from '@/shared/hub/ButtonFollow'
import {Text} from '@/ui/Text'

import {PersonRow} from '../PersonRow'
import type {FollowRecommendation} from './recommendationApi'
import {joinNames} from './rules'

/**
 * With `isOnboard` the row doesn't open the member's profile, so a tap can't lead out of the
 * onboarding. Left out, it does.
 */
type Props = {item: FollowRecommendation; isOnboard?: boolean}

export function FollowRecommendationRow({item, isOnboard}: Props) {
  const {member_id: id, member_name: name, member_photo: photo, member_category: category} = item

  return (
    <PersonRow
      person={{id, name, photo, category}}
      opensProfile={!isOnboard}
      button={<ButtonFollow memberId={id} offersFollowBack={false} />}
    >
      <Text type="fs14fw500White" numberOfLines={1}>
        @{item.member_username}
      </Text>
      <Text type="fs12fw500DarkGrey">
        Menyukai {joinNames(item.member_fav_games.map(game => game.game_name))}
      </Text>
    </PersonRow>
  )
}
