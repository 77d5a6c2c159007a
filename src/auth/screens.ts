// The route table imports this file lazily, so a browser downloads these screens only when the
// first of them opens.
export {Register} from './register/Register'
export {ResetPassword} from './resetPassword/ResetPassword'
export {Signin} from './signin/Signin'
