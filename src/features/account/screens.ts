// One download in a browser. Only the route table imports this file.
export {Account} from './home/Account'
export {ChangePassword} from './security/ChangePassword'
export {Profile} from './profile/Profile'
export {StoreDashboard} from './profile/StoreDashboard'
