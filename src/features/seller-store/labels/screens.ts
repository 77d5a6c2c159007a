// A browser downloads these screens as one, when the first opens.

export {RequestInstant, RequestKilat} from './LabelRequestPage'
