import {getPermissionsAsync, requestPermissionsAsync} from 'expo-notifications'

/**
 * Once the user has refused for good, the phone shows no dialog any more, and this resolves to
 * false.
 */
export const requestNotificationPermission = async () => (await requestPermissionsAsync()).granted

/** Shows no dialog. */
export const hasNotificationPermission = async () => (await getPermissionsAsync()).granted
