// A browser downloads these screens together when the first one opens, so only the route table may
// import this file.
export {Register} from './register/Register'
export {ResetPassword} from './resetPassword/ResetPassword'
export {Signin} from './signin/Signin'
