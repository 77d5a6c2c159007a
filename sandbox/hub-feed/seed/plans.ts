import {demoAccounts} from '../../account/demoAccounts.ts'
import {cycle} from '../../catalogue/random.ts'
import type {Post} from '../model.ts'
import {demoPosts} from './demoPosts.ts'
import {LONG_TEXT, PHOTO_CAPTIONS, THOUGHTS, VIDEO_CAPTIONS} from './texts.ts'

/** Describes a post to seed. What is left out is chosen by the post's place in the feed. */
export type Plan = Partial<Pick<Post, 'authorId' | 'standing' | 'removalReason' | 'reports'>> & {
  id: string
  text?: string
  media?: number | 'clip' | 'youtube'
  comments?: number
  reactions?: number
  friendId?: string
}

const POST_COUNT = 150
const {buyer, seller} = demoAccounts
const byBuyer = {authorId: buyer.id}

/** The newest first. The first page shows a post of nearly every kind. */
const NAMED: Plan[] = [
  {id: demoPosts.fivePhotos, media: 5, comments: 3, reactions: 14},
  {
    id: demoPosts.mention,
    authorId: seller.id,
    friendId: buyer.id,
    text: 'Selamat FRIEND, pemenang giveaway minggu ini! Vouchernya sudah dikirim ya.',
  },
  {id: demoPosts.buyersDiscussed, ...byBuyer, media: 1, comments: 12, friendId: seller.id},
  {id: demoPosts.longText, text: LONG_TEXT},
  {id: demoPosts.video, media: 'clip'},
  {id: demoPosts.buyersTwoPhotos, ...byBuyer, media: 2},
  {id: demoPosts.withoutResponse, text: 'Ada yang masih bangun?', comments: 0, reactions: 0},
  {id: demoPosts.youtube, media: 'youtube'},
  {id: demoPosts.reportedByBuyer, reports: [{memberId: buyer.id, reasonId: '11'}]},
  {id: demoPosts.buyersVideo, ...byBuyer, media: 'clip'},
  {id: demoPosts.buyersUnderReview, ...byBuyer, standing: 'underReview'},
  {id: demoPosts.hidden, standing: 'hidden'},
  {id: demoPosts.buyersHidden, ...byBuyer, standing: 'hidden'},
  {
    id: demoPosts.buyersRemoved,
    ...byBuyer,
    text: 'Jual akun murah, transfer langsung saja ke rekeningku.',
    standing: 'removedByAdmin',
    removalReason: 'promosi di luar Nuvexa',
  },
]

const MEDIA: Plan['media'][] = [3, 0, 1, 4, 0, 2, 'clip', 1, 0, 5, 1, 'youtube', 0]

/** Every tenth post is the demo buyer's, so that the buyer's gallery has a second page. */
const others = Array.from({length: POST_COUNT - NAMED.length}, (_, index): Plan => ({
  id: String(NAMED.length + 1 + index),
  media: cycle(MEDIA, index),
  ...(index % 10 === 9 && byBuyer),
}))

export const plans = [...NAMED, ...others]

export function textOf({text, media}: Plan, place: number) {
  if (text) return text
  if (typeof media === 'string') return cycle(VIDEO_CAPTIONS, place)
  return media ? cycle(PHOTO_CAPTIONS, place) : cycle([...THOUGHTS, LONG_TEXT], place)
}
