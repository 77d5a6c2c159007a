// In a browser, these screens are one download, which starts when the first of them opens.

export {ChatDetailScreen} from './conversation/ChatDetailScreen'
export {EventDetailScreen} from './event/EventDetailScreen'
export {ChatInboxScreen} from './inbox/ChatInboxScreen'
