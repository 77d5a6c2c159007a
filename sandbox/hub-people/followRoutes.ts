/*
 * Lets members follow and unfollow each other, remove followers, and browse followers, followed
 * members and recommendations. Follows are pairs of ids in the shared state, and the direction of
 * a pair matters in each call. Lists are filtered or sorted in full before a page is cut, and
 * their rows show how the viewer stands to each person.
 */
import {createArea, type Call} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {pageOf} from '../frame/paging.ts'
import {readMultipart, readQuery} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {tellOfDeed} from '../notifications/notify.ts'
import {gameRecords} from './games.ts'
import {matchesSearch, knownMember} from './lookUp.ts'
import {endFollow, followedIdsOf, followerIdsOf, follows} from './state.ts'
import {followRow, followStatus, memberRow} from './views.ts'

export const followRoutes = createArea()

followRoutes.post('/follow/add', c => {
  const {state} = c.var
  const viewer = requireMember(c)
  const member = knownMember(state, readMultipart(c, ['memberid']).memberid)
  if (member === viewer) refuse('Kamu tidak bisa mengikuti dirimu sendiri')

  // The same request follows and unfollows. Only a new follow sends a notice.
  if (follows(state, viewer.id, member.id)) {
    endFollow(state, viewer.id, member.id)
  } else {
    state.hubPeople.follows.unshift({followerId: viewer.id, followedId: member.id})
    tellOfDeed(state, member.id, {doer: viewer, deed: 'follow', targetId: viewer.id})
  }
  // Worked out after the change, so the answer shows the new status.
  return ok(c, {status: followStatus(state, viewer, member)})
})

followRoutes.post('/follow/removefollowers', c => {
  const viewer = requireMember(c)
  const {memberid} = readMultipart(c, ['memberid'])
  // The other member is the follower here, so the ids stand in the opposite order to
  // `/follow/add`. An id that belongs to nobody is refused as well, since it follows no one.
  if (!follows(c.var.state, memberid, viewer.id)) refuse('User ini tidak mengikuti kamu')
  endFollow(c.var.state, memberid, viewer.id)
  return ok(c, {member_id: memberid})
})

followRoutes.get('/follow/followerlist', c => listPeople(c, followerIdsOf))
followRoutes.get('/follow/followinglist', c => listPeople(c, followedIdsOf))

function listPeople(c: Call, idsOf: typeof followerIdsOf) {
  const {state} = c.var
  const viewer = requireMember(c)
  const query = readQuery(c, ['page', 'limit', 'memberid', 'search'])
  // An empty `memberid` means the viewer's own list.
  const people = idsOf(state, query.memberid || viewer.id)
    .map(id => knownMember(state, id))
    .filter(member => matchesSearch(member, query.search))
  return ok(
    c,
    pageOf(people, query).map(member => followRow(c, viewer, member)),
  )
}

/** Members of the hub whom the viewer does not follow, first those who like the same games. */
followRoutes.get('/follow/followingrecommendation', c => {
  const {state} = c.var
  const viewer = requireMember(c)
  const query = readQuery(c, ['page', 'limit', 'memberid'])
  const gamesOf = ({id}: {id: string}) => state.hubPeople.of(id).gameIds
  // A viewer with games A, B, C and a member with B, C, D share 2.
  const shared = (member: {id: string}) =>
    gamesOf(member).filter(id => gamesOf(viewer).includes(id)).length

  // The filter makes a new array, so the sort leaves the order of the accounts alone. Members with
  // equally many shared games keep that order.
  const strangers = state.account.members
    .filter(each => each !== viewer && each.hadOnboarding && !follows(state, viewer.id, each.id))
    .sort((one, other) => shared(other) - shared(one))
  const rows = pageOf(strangers, query).map(member => ({
    ...memberRow(c, member),
    member_fav_games: gameRecords(gamesOf(member)),
    status: followStatus(state, viewer, member),
  }))
  return ok(c, rows)
})
