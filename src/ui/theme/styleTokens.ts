// The whole theme under one name. A file that needs only a part imports that part.
export {images} from './images'
export {colors} from './colors'
export {display, percentOfHeight, percentOfWidth, radius, spacings} from './metrics'
export {fontFamily, fontType, normalize} from './fonts'
