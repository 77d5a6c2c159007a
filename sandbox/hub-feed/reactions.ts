/*
 * Holds the table of reaction kinds and turns it into response data. A post stores just a kind's
 * id for each member, so the summary joins those ids back to this table to get names and icon
 * addresses.
 */
import {addressOf, type Call} from '../frame/area.ts'
import type {Post} from './model.ts'

export const REACTION_KINDS = [
  {id: '1', name: 'Suka', emblem: 'thumbs-up'},
  {id: '2', name: 'Cinta', emblem: 'red-heart'},
  {id: '3', name: 'Haha', emblem: 'face-with-tears-of-joy'},
  {id: '4', name: 'Wow', emblem: 'astonished-face'},
  {id: '5', name: 'Keren', emblem: 'smiling-face-with-sunglasses'},
  {id: '6', name: 'Membara', emblem: 'fire'},
  {id: '7', name: 'Sedih', emblem: 'crying-face'},
  {id: '8', name: 'Marah', emblem: 'angry-face'},
]

type Kind = (typeof REACTION_KINDS)[number]

export const reactionIconPath = ({id}: Kind) => `/uploads/reactions/${id}.svg`

export const kindRecord = (c: Call, kind: Kind) => ({
  id: kind.id,
  name: kind.name,
  image: addressOf(c, reactionIconPath(kind)),
})

/** The kinds that are used on the post, the commonest first. */
export function reactionSummary(c: Call, post: Post) {
  // The values are kind ids, one for each member. From '6', '1', '1' come Suka with 2 and then
  // Membara with 1. Equal counts keep the table's order, since the sort is stable.
  const given = [...post.reactions.values()]
  return REACTION_KINDS.map(kind => {
    const {name, image} = kindRecord(c, kind)
    return {name, image, counter: given.filter(id => id === kind.id).length}
  })
    .filter(({counter}) => counter > 0)
    .sort((one, other) => other.counter - one.counter)
}
