// A browser downloads these screens as one, when the first opens.

export {ComplaintChatScreen} from './ComplaintChatScreen'
export {ComplaintImageView} from './viewer/ComplaintImageView'
