export {
  SafeAreaInsetsContext,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'

export {getBuyNowProduct, getProduct, getSelectedCart} from '@/core/analytics/items'
export * from '@/core/api/endpoints'
export {copy} from '@/core/copy'
export * from '@/core/environment'
export * from '@/core/format/dates'
export * from '@/core/format/files'
export * from '@/core/format/hubText'
export * from '@/core/format/money'
export * from '@/core/format/phone'
export * from '@/core/format/relativeTime'
export * from '@/core/format/statusColor'
export * from '@/core/format/text'
export * from '@/core/format/url'
export * from '@/core/format/version'
export {getAppVersionLabel} from '@/core/getAppVersionLabel'
