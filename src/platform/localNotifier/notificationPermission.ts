import {requestPermissionsAsync} from 'expo-notifications'

/** Android asks only while the user has not decided. */
export const requestNotificationPermission = async () => (await requestPermissionsAsync()).granted
