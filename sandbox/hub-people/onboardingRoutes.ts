/*
 * Leads a member through joining the hub: searching games, getting and checking a username, saving
 * the choices, and marking the onboarding as done. Saving and marking are separate requests, and
 * neither checks that the other has happened.
 */
import {createArea} from '../frame/area.ts'
import {ok} from '../frame/envelope.ts'
import {openForm} from '../frame/lists.ts'
import {pageOf} from '../frame/paging.ts'
import {oneOf, readMultipart, readQuery} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {checkFavourites, gameRecords, games} from './games.ts'
import {containsSearch} from './lookUp.ts'
import {changeUsername, checkUsername, suggestUsername} from './usernames.ts'

export const onboardingRoutes = createArea()

onboardingRoutes.get('/profilefeed/gameprefmarket', c => {
  requireMember(c)
  const query = readQuery(c, ['page', 'limit', 'search'])
  const found = games.filter(game => containsSearch(game.name, query.search))
  return ok(c, gameRecords(pageOf(found, query).map(game => game.id)))
})

onboardingRoutes.get('/profilefeed/generateusername', c =>
  ok(c, {username: suggestUsername(c.var.state, requireMember(c))}),
)

// Saves and reserves nothing. Another member may take the name in the meantime, so the update
// checks it again.
onboardingRoutes.post('/profilefeed/usernamevalidation', c => {
  const member = requireMember(c)
  checkUsername(c.var.state, member, readMultipart(c, ['username']).username)
  return ok(c, null, 'Username dapat digunakan')
})

onboardingRoutes.post('/profilefeed/updateonboard', c => {
  const {state} = c.var
  const member = requireMember(c)
  const form = openForm(c)
  const username = form.text('username')
  const gameIds = form.texts('fav_games')
  form.finish()
  // Both checks come before the first change, so a refused game doesn't leave the member with a
  // new username.
  checkUsername(state, member, username)
  checkFavourites(gameIds)

  changeUsername(state, member, username)
  state.hubPeople.of(member.id).gameIds = gameIds
  return ok(c, {username, fav_games: gameRecords(gameIds)})
})

onboardingRoutes.post('/feed/onboarding', c => {
  const member = requireMember(c)
  const fields = readMultipart(c, ['had_onboard'])
  oneOf(fields, 'had_onboard', ['1'])
  // From now on the member can appear in other members' follow recommendations.
  member.hadOnboarding = true
  return ok(c)
})
