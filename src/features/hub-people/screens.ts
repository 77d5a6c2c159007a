// A browser downloads these as one, when the first opens.

export {SearchProfileTimeline} from './search/SearchProfileTimeline'
