// The whole theme in one module, which the app itself doesn't use: screens import each part from
// its own file, which loads less.
export {images} from '@/ui/theme/images'
export {colors} from '@/ui/theme/colors'
export {display, percentOfHeight, percentOfWidth, radius, spacings} from '@/ui/theme/metrics'
export {fontFamily, fontType, normalize} from '@/ui/theme/fonts'
