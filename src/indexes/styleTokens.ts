// The whole theme in one module, for code outside the app. The app itself imports each part from
// its own file.
export {images} from '@/ui/theme/images'
export {colors} from '@/ui/theme/colors'
export {display, percentOfHeight, percentOfWidth, radius, spacings} from '@/ui/theme/metrics'
export {fontFamily, fontType, normalize} from '@/ui/theme/fonts'
