import {createArea} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {readMultipart} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'

export const deviceRoutes = createArea()

deviceRoutes.post('/fcm/mobile', c => {
  const member = requireMember(c)
  const {token} = readMultipart(c, ['token'])
  member.pushToken = token || refuse('Field "token" is empty', 400)
  return ok(c)
})

// The app reports the member's device here, but never reads these reports, so they are not saved.
// Tests look at the requests instead.
deviceRoutes.post('/history', c => {
  requireMember(c)
  readMultipart(c, [
    'fcm_token',
    'device',
    'manufacturer',
    'brand',
    'model',
    'platform',
    'version',
    'apps_version',
  ])
  return ok(c)
})
