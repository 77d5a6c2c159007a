/*
 * Turns the seed plans into full posts and stores them as the feed's post list. What a plan leaves
 * open is picked from lists by the post's place. Members and their favourite games are looked up
 * in the state, so both must be there before the feed is seeded.
 */
import type {Member} from '../../account/member.ts'
import {memberWithId} from '../../account/state.ts'
import {picturePath, SNAPSHOT_LOOKS} from '../../catalogue/pictures/paths.ts'
import {cycle} from '../../catalogue/random.ts'
import {minutesAgo} from '../../frame/formats.ts'
import {gameRecords} from '../../hub-people/games.ts'
import {hubMembers} from '../../hub-people/seed.ts'
import type {State} from '../../state.ts'
import {CLIP_PATH} from '../files.ts'
import {createPost, type Comment, type Media} from '../model.ts'
import {mentionOf, wordsOf} from '../words.ts'
import {plans, textOf, type Plan} from './plans.ts'
import {REMARKS} from './texts.ts'

/**
 * The lists of comment and reaction counts have 8 and 7 entries, so a pair of counts comes back
 * only after 56 places.
 */
const COMMENT_COUNTS = [0, 2, 0, 5, 1, 0, 3, 9]
const REACTION_COUNTS = [3, 8, 1, 0, 21, 5, 12]
/**
 * Repeated ids make some kinds commoner: '1' fills four of the ten places.
 */
const REACTION_KIND_IDS = ['1', '2', '1', '6', '1', '3', '2', '4', '1', '5']

export function seedFeed(state: State) {
  // The first two are kept out of the pool for authors, friends and bystanders. A plan can still
  // name any member by id.
  const gamers = hubMembers(state).slice(2)
  state.hubFeed.posts = plans.map((plan, place) => seedPost(state, gamers, plan, place))
}

function seedPost(state: State, gamers: Member[], plan: Plan, place: number) {
  const memberOr = (id: string | undefined, turn: number) =>
    id ? memberWithId(state, id) : cycle(gamers, turn)
  // The first names repeat after every seven members. Steps of three mix them, while steps of seven
  // would give every post an author with the same first name.
  const seat = place * 3
  const author = memberOr(plan.authorId, seat)
  const friend = memberOr(plan.friendId, seat + 3)
  const game = cycle(gameRecords(state.hubPeople.of(author.id).gameIds), place)
  const text = textOf(plan, place).replace('GAME', game.game_name)
  // The age grows faster with each place: 20, 52, 88 minutes for places 0, 1, 2. So the posts stay
  // in order, the newest first.
  const ageMinutes = 20 + place * (30 + place * 2)
  const bystander = (turn: number) => cycle(gamers, seat + 1 + turn)
  // The defaults replace just a missing count. A planned 0 stays 0.
  const {comments = cycle(COMMENT_COUNTS, place), reactions = cycle(REACTION_COUNTS, place)} = plan

  // The friend writes the first comment, the author thanks the friend in the second, and
  // bystanders write the rest. Each is a minute younger than the one before.
  const comment = (turn: number): Comment => ({
    id: state.hubFeed.nextId(),
    authorId: ([friend, author][turn] ?? bystander(turn)).id,
    created: minutesAgo(ageMinutes - 1 - turn),
    ...wordsOf(turn === 1 ? `${mentionOf(friend)} terima kasih!` : cycle(REMARKS, place + turn)),
  })

  // The reports are copied because the report route pushes onto a post's list, which would
  // otherwise change the plan itself.
  return createPost({
    id: plan.id,
    authorId: author.id,
    created: minutesAgo(ageMinutes),
    ...wordsOf(text.replace('FRIEND', mentionOf(friend))),
    standing: plan.standing ?? 'public',
    removalReason: plan.removalReason,
    reports: [...(plan.reports ?? [])],
    media: seedMedia(state, plan, game.game_id, place),
    comments: times(comments, comment),
    reactions: new Map(
      times(reactions, turn => [bystander(turn).id, cycle(REACTION_KIND_IDS, place + turn)]),
    ),
    shares: reactions > 4 ? place % 6 : 0,
  })
}

function seedMedia(state: State, {media = 0}: Plan, gameId: string, place: number): Media[] {
  // Taken off its object, so `nextId` has to work without `this`.
  const {nextId} = state.hubFeed
  const snapshot = (turn: number) =>
    picturePath('snapshot', `${gameId}-${(place + turn) % SNAPSHOT_LOOKS}`)

  if (typeof media === 'number') {
    return times(media, turn => ({id: nextId(), type: 'Image', url: snapshot(turn)}))
  }
  // The app recognises a YouTube video by "youtube" in the URL, and opens it outside the app.
  const url = media === 'clip' ? CLIP_PATH : '/web/video?source=youtube'
  return [{id: nextId(), type: 'Video', url, thumbnail: picturePath('still', gameId)}]
}

const times = <Item>(count: number, make: (turn: number) => Item) =>
  Array.from({length: count}, (_, turn) => make(turn))
