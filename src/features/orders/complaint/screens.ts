// A browser downloads these screens together when the first one opens, so only the route table may
// import this file.

export {ComplaintListScreen} from './ComplaintListScreen'
export {ComplaintScreen} from './ComplaintScreen'
