// The route tables import this file lazily: a browser downloads these screens together, when the
// first of them is opened.

export {ChatDetailScreen} from './conversation/ChatDetailScreen'
export {EventDetailScreen} from './event/EventDetailScreen'
export {ChatInboxScreen} from './inbox/ChatInboxScreen'
