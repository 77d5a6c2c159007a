// A browser downloads these screens together when the first one opens.
export {QuellipBrandsScreen} from './QuellipBrandsScreen'
export {QuellipScreen} from './QuellipScreen'
