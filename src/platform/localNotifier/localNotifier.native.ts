import * as Notifications from 'expo-notifications'

import type {LocalNotifier} from './contract'
import {requestNotificationPermission} from './notificationPermission'

const VIBRATION_PATTERN_MS = [0, 300]

const {NONE, MIN, LOW, DEFAULT, HIGH, MAX} = Notifications.AndroidImportance
/** The index is Android's own number for the level. The library's constants have other values. */
const IMPORTANCE_BY_LEVEL = [NONE, MIN, LOW, DEFAULT, HIGH, MAX]

export const localNotifier: LocalNotifier = {
  async configure() {
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    })
    await requestNotificationPermission()
  },

  async createOrUpdateChannel({id, description, importance}) {
    // No sound is named here, so the channel gets the default one.
    await Notifications.setNotificationChannelAsync(id, {
      name: id,
      description,
      importance: IMPORTANCE_BY_LEVEL[importance] ?? HIGH,
      enableVibrate: true,
      vibrationPattern: VIBRATION_PATTERN_MS,
    })
  },

  async show({channelId, title, message, extraData}) {
    await Notifications.scheduleNotificationAsync({
      content: {
        title,
        body: message,
        data: {extraData},
        autoDismiss: true,
        sound: true,
        vibrate: VIBRATION_PATTERN_MS,
      },
      trigger: {channelId},
    })
  },
}
