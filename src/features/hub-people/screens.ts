// A browser downloads these as one, when the first opens.

export {SearchProfileTimeline} from './search/SearchProfileTimeline'
export {EditProfile} from './editing/EditProfile'
export {SocialHubSetting} from './editing/SocialHubSetting'
export {AllFollowing, Follower, Following, InformationTopNavigator} from './follows/followScreens'
export {OnboardingHub} from './onboarding/OnboardingHub'
export {OnboardingNavigator} from './onboarding/OnboardingNavigator'
export {AllFollowRecommendation} from './recommendations/AllFollowRecommendation'
