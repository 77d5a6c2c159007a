// One download in a browser. Only the route table imports this file.
export {Register} from './register/Register'
export {ResetPassword} from './resetPassword/ResetPassword'
export {Signin} from './signin/Signin'
