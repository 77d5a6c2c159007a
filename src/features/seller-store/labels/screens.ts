// The route table imports this file lazily: a browser downloads these screens together, when the
// first of them is opened.

export {RequestInstant, RequestKilat} from './LabelRequestPage'
