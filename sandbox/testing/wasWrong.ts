import type {LoggedRequest} from '../frame/requestLog.ts'

const PROFILE_PATHS = ['/api/profile', '/api/store/profile', '/api/feed/profile']

/** Whether a request has failed, other than those whose failure the app expects. */
export function wasWrong({status, path, headers}: LoggedRequest) {
  // The product page asks for a guest's profile too, and takes the refusal as its answer.
  const isGuestsProfile = status === 401 && !headers.authorization && PROFILE_PATHS.includes(path)
  return Number(status) >= 400 && !isGuestsProfile
}
