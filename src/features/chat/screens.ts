// The route table imports this file lazily, so a browser downloads these screens only when the
// first of them opens.
export {ChatDetailScreen} from './conversation/ChatDetailScreen'
export {EventDetailScreen} from './event/EventDetailScreen'
export {ChatInboxScreen} from './inbox/ChatInboxScreen'
