export {DeviceInfo} from '@/core/DeviceInfo'
export {firestoreServices} from '@/core/firestoreServices'
export {hideSplashScreen} from '@/core/hideSplashScreen'
export {translator} from '@/core/i18n/translator'
export {getFCMToken, requestFcmPermission} from '@/core/member/pushToken'
export {openURL} from '@/core/openURL'
export {remoteConfig} from '@/core/remoteConfig/remoteConfig'
export {persistance} from '@/core/storage/asyncStorage'

export {registerChannel} from '@/app/push/localNotifications'
export {
  notificationListener,
  useInitializeNotification,
  useNotificationOnBackground,
} from '@/app/push/usePushMessages'
