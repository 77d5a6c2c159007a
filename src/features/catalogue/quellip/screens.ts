// A browser downloads these screens together.
export {QuellipBrandsScreen} from './QuellipBrandsScreen'
export {QuellipScreen} from './QuellipScreen'
