// A browser downloads these screens together when the first one opens.

export {RequestInstant, RequestKilat} from './LabelRequestPage'
