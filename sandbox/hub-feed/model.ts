import {refuse} from '../frame/envelope.ts'
import type {State} from '../state.ts'

/** A photo's `url` is a path on this server. A video and its thumbnail may come from any site. */
export type Media = {id: string; type: 'Image' | 'Video'; url: string; thumbnail?: string}

/** A mention is `{@}[username](member id)` in `text`, and "@" with the username in `plainText`. */
export type Words = {text: string; plainText: string}

export type Comment = Words & {id: string; authorId: string; created: string; isEdited?: boolean}

export const STANDINGS = {public: '1', underReview: '2', removedByAdmin: '4', hidden: '5'} as const

export type Post = Words & {
  id: string
  authorId: string
  created: string
  isEdited?: boolean
  standing: keyof typeof STANDINGS
  removalReason?: string
  media: Media[]
  /** By member id: the id of the kind of reaction that this member has given. */
  reactions: Map<string, string>
  /** The oldest first. */
  comments: Comment[]
  shares: number
  reports: {memberId: string; reasonId: string; otherReason?: string}[]
}

export function createHubFeedState() {
  let lastId = 1000

  return {
    /** The newest first. */
    posts: [] as Post[],
    /**
     * The next id for a post, a comment or a photo. All are higher than those of the seeded posts.
     */
    nextId: () => String(++lastId),
  }
}

type Essentials = Pick<Post, 'id' | 'authorId' | 'created' | keyof Words>

export const createPost = (details: Essentials & Partial<Post>): Post => ({
  standing: 'public',
  media: [],
  reactions: new Map(),
  comments: [],
  shares: 0,
  reports: [],
  ...details,
})

export const findPost = (state: State, id: string) =>
  state.hubFeed.posts.find(post => post.id === id)

/**
 * Finds a post that members can react to, comment on, share and report. Refuses the request if the
 * post is missing or not public.
 */
export function publicPost(state: State, id: string) {
  const post = findPost(state, id) ?? refuse('Postingan tidak ditemukan')
  return post.standing === 'public' ? post : refuse('Postingan ini hanya dapat dibaca')
}
