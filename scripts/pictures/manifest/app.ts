import {icon} from '../drawings/icon.ts'

const mark = (pixels: number) => ({...icon('hexagon-fill', '#ffffff'), scale: pixels / 256})

/** The pictures that the build puts around the app; they have no key in the registry. */
export const appPictures = [
  {path: 'app/icon.png', drawing: mark(1024)},
  {path: 'app/adaptiveIcon.png', drawing: mark(1024)},
  {path: 'app/splash.png', drawing: mark(1024)},
  {path: 'app/notification.png', drawing: mark(96)},
  {path: 'app/favicon.png', drawing: mark(64)},
]
