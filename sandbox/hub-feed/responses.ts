import type {Member} from '../account/member.ts'
import {serverTime} from '../frame/formats.ts'
import {tellOfDeed} from '../notifications/notify.ts'
import type {State} from '../state.ts'
import type {Post, Words} from './model.ts'

/**
 * Sets a member's reaction to a post. If the member has already given this kind of reaction, it is
 * removed instead.
 */
export function toggleReaction(state: State, member: Member, post: Post, kindId: string) {
  const earlier = post.reactions.get(member.id)
  if (earlier === kindId) return void post.reactions.delete(member.id)

  post.reactions.set(member.id, kindId)
  if (!earlier)
    tellOfDeed(state, post.authorId, {doer: member, deed: 'reaction', targetId: post.id})
}

export function addComment(state: State, author: Member, post: Post, words: Words) {
  const comment = {id: state.hubFeed.nextId(), authorId: author.id, created: serverTime(), ...words}
  post.comments.push(comment)
  tellOfDeed(state, post.authorId, {doer: author, deed: 'comment', targetId: post.id})
  return comment
}
