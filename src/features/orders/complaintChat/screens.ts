// A browser downloads these screens together when the first one opens, so only the route table may
// import this file.

export {ComplaintChatScreen} from './ComplaintChatScreen'
export {ComplaintImageView} from './viewer/ComplaintImageView'
