// In a browser these screens are one download.
export {QuellipBrandsScreen} from './QuellipBrandsScreen'
export {QuellipScreen} from './QuellipScreen'
