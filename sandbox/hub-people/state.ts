import {demoAccounts} from '../account/demoAccounts.ts'
import {minutesAgo} from '../frame/formats.ts'

export type Post = {
  id: string
  authorId: string
  text: string
  created: string
  media: 'foto' | 'video'
}

const CAPTIONS = [
  'Akhirnya naik peringkat juga!',
  'Pemandangan peta baru, cakep banget.',
  'Mabar malam ini, siapa ikut?',
  'Skin baru hasil nabung sebulan.',
]

const {buyer, seller} = demoAccounts

export const createHubPeopleState = () => ({
  // Enough of the buyer's photos for a second page.
  posts: Array.from({length: 20}, (_, index): Post => ({
    id: String(index + 1),
    authorId: buyer.id,
    text: CAPTIONS[index % CAPTIONS.length] ?? '',
    created: minutesAgo((index + 1) * 600),
    media: index % 10 === 9 ? 'video' : 'foto',
  })),
  follows: [
    {followerId: buyer.id, followedId: seller.id},
    {followerId: seller.id, followedId: buyer.id},
  ],
})
