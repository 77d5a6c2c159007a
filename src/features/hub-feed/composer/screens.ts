export {CreatePostTopNavigator} from './CreatePostTopNavigator'
