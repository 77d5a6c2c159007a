// The route tables import this file lazily: a browser downloads these screens together, when the
// first of them is opened.

export {SearchProfileTimeline} from './search/SearchProfileTimeline'
export {EditProfile} from './editing/EditProfile'
export {SocialHubSetting} from './editing/SocialHubSetting'
export {AllFollowing, Follower, Following, InformationTopNavigator} from './follows/followScreens'
export {OnboardingHub} from './onboarding/OnboardingHub'
export {OnboardingNavigator} from './onboarding/OnboardingNavigator'
export {AllFollowRecommendation} from './recommendations/AllFollowRecommendation'
