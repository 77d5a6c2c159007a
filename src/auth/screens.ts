// Only the route table may import this file: any other import could make a browser download these
// screens before one is opened.
export {Register} from './register/Register'
export {ResetPassword} from './resetPassword/ResetPassword'
export {Signin} from './signin/Signin'
