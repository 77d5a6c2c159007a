// A browser downloads these screens as one, when the first opens.

export {ComplaintListScreen} from './ComplaintListScreen'
export {ComplaintScreen} from './ComplaintScreen'
