// The parts of the theme in one module, to import them together. The app itself imports each from
// its own file, which loads less.
export {images} from '@/ui/theme/images'
export {colors} from '@/ui/theme/colors'
export {display, percentOfHeight, percentOfWidth, radius, spacings} from '@/ui/theme/metrics'
export {fontFamily, fontType, normalize} from '@/ui/theme/fonts'
