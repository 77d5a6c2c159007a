// The formats, checks, settings and endpoints under one name. The app's own code imports the very
// file it means, so that a screen loads only what it uses.
export {
  SafeAreaInsetsContext,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'

export {getBuyNowProduct, getProduct, getSelectedCart} from './analytics/items'
export * from './api/endpoints'
export {copy} from './copy'
export * from './environment'
export * from './format/dates'
export * from './format/files'
export * from './format/hubText'
export * from './format/money'
export * from './format/phone'
export * from './format/relativeTime'
export * from './format/statusColor'
export * from './format/text'
export * from './format/url'
export * from './format/version'
export {getAppVersionLabel} from './getAppVersionLabel'
