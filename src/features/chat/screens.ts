// A browser downloads these screens as one, when the first opens.

export {ChatDetailScreen} from './conversation/ChatDetailScreen'
export {EventDetailScreen} from './event/EventDetailScreen'
export {ChatInboxScreen} from './inbox/ChatInboxScreen'
