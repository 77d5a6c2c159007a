// This file is imported lazily: a browser downloads these screens together, when one of them is
// first opened.
export {QuellipBrandsScreen} from './QuellipBrandsScreen'
export {QuellipScreen} from './QuellipScreen'
