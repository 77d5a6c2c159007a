// A browser downloads these screens together when the first one opens.

export {ComplaintListScreen} from './ComplaintListScreen'
export {ComplaintScreen} from './ComplaintScreen'
