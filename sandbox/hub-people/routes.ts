import {memberFields} from '../account/profileRecord.ts'
import {addressOf, createArea, type Call} from '../frame/area.ts'
import {ok} from '../frame/envelope.ts'
import {pageOf} from '../frame/paging.ts'
import {oneOf, readQuery} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {storeOf} from '../seller-store/ownership.ts'
import type {Post} from './state.ts'

export const hubPeopleRoutes = createArea()

hubPeopleRoutes.get('/feed/profile', c => {
  const member = requireMember(c)
  const {follows} = c.var.state.hubPeople
  return ok(c, {
    ...memberFields(c, member),
    member_biodata: member.bio,
    member_created: 'Januari 2024',
    member_website: '',
    member_private: '0',
    member_fav_games: [],
    social_media: {website: '', instagram: '', telegram: '', facebook: ''},
    store_slug: storeOf(c.var.state, member)?.slug ?? '',
    member_follow: 'Not Following',
    member_we_followed: 'Not Followed',
    member_followed: String(follows.filter(follow => follow.followedId === member.id).length),
    member_following: String(follows.filter(follow => follow.followerId === member.id).length),
  })
})

hubPeopleRoutes.get('/feed/gallery', c => {
  const member = requireMember(c)
  const query = readQuery(c, ['type', 'page', 'limit', 'memberid'])
  const media = oneOf(query, 'type', ['foto', 'video'])
  const authorId = query.memberid || member.id
  const posts = c.var.state.hubPeople.posts.filter(
    post => post.authorId === authorId && post.media === media,
  )
  return ok(
    c,
    pageOf(posts, query).map(post => galleryItem(c, post)),
  )
})

function galleryItem(c: Call, post: Post) {
  const picture = addressOf(c, `/uploads/scenes/post-${post.id}.svg`)
  return {
    id_feed: post.id,
    url: post.media === 'foto' ? picture : addressOf(c, '/web/video'),
    meta: post.media === 'video' ? picture : '',
    description_plain_text: post.text,
    feed_created: post.created,
  }
}
