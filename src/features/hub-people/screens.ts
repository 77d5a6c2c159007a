// A browser downloads these as one, when the first opens.

export {SearchProfileTimeline} from './search/SearchProfileTimeline'
export {EditProfile} from './editing/EditProfile'
export {SocialHubSetting} from './editing/SocialHubSetting'
