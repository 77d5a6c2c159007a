// A browser downloads these screens together when the first one opens. Only the route table may
// import this file: any other import could download the screens before they are needed.

export {ComplaintListScreen} from './ComplaintListScreen'
export {ComplaintScreen} from './ComplaintScreen'
