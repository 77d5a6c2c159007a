// The route table imports this file lazily, so a browser downloads these screens only when the
// first of them opens.
export {ComplaintChatScreen} from './ComplaintChatScreen'
export {ComplaintImageView} from './viewer/ComplaintImageView'
