export {images} from '@/ui/theme/images'
export {colors} from '@/ui/theme/colors'
export {display, percentOfHeight, percentOfWidth, radius, spacings} from '@/ui/theme/metrics'
export {fontFamily, fontType, normalize} from '@/ui/theme/fonts'
