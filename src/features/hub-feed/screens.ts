// The route table imports this file lazily, so a browser downloads these screens only when the
// first of them opens.
export {Comment} from './detail/Comment'
export {AllFanpages, AllGroups} from './dashboard/communities/lists'
export {HubDashboardTopTab} from './dashboard/HubDashboardTopTab'
export {ComingSoon} from './home/ComingSoon'
export {HomeHub} from './home/HomeHub'
export {ClassicDashboardProfile, TimelineScreen} from './home/memberFeeds'
export {ReportList} from './report/ReportList'
export {ReportReason} from './report/ReportReason'
export {VideoDetail} from './video/VideoDetail'
