// The route table imports this file lazily, so a browser downloads these screens only when the
// first of them opens.
export {SearchProfileTimeline} from './search/SearchProfileTimeline'
export {EditProfile} from './editing/EditProfile'
export {SocialHubSetting} from './editing/SocialHubSetting'
export {AllFollowing, Follower, Following, InformationTopNavigator} from './follows/followScreens'
export {OnboardingHub} from './onboarding/OnboardingHub'
export {OnboardingNavigator} from './onboarding/OnboardingNavigator'
export {AllFollowRecommendation} from './recommendations/AllFollowRecommendation'
