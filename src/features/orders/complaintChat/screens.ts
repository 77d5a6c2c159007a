// A browser downloads these screens together when the first one opens.

export {ComplaintChatScreen} from './ComplaintChatScreen'
export {ComplaintImageView} from './viewer/ComplaintImageView'
