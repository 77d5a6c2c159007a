export {ReportList} from './report/ReportList'
export {ReportReason} from './report/ReportReason'
export {VideoDetail} from './video/VideoDetail'
