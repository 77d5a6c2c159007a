/*
 * Holds the fixed entries of the two settings lists and hands them out through two getters.
 */
import type {RouteName} from '@/core/navigation/routes'

/** One entry of a settings menu. The last has no separator under it. */
export type SettingField = {fieldName: string; screenName: RouteName; lastItem: boolean}

/**
 * The order here is the order on screen. An entry added at the end must take over `lastItem: true`
 * from the one before it.
 */
export const defaultSettingFields: readonly SettingField[] = [
  {fieldName: 'Edit Profil', screenName: 'EditProfile', lastItem: false},
  {fieldName: 'Notifikasi', screenName: 'NotificationSetting', lastItem: false},
  {fieldName: 'Keamanan', screenName: 'ChangePassword', lastItem: false},
  {fieldName: 'Badges', screenName: 'BadgesSetting', lastItem: true},
]

export const defaultAdvancedSettingFields: readonly SettingField[] = [
  {fieldName: 'Rovado Zuv', screenName: 'SocialHubSetting', lastItem: false},
  {fieldName: 'Marketplace', screenName: 'MarketplaceSetting', lastItem: false},
  {fieldName: 'Marketplace NFT', screenName: 'MarketplaceNftSetting', lastItem: true},
]

/**
 * Returns at once, without a request, and gives the same array on each call.
 */
export const fetchSettingFields = () => defaultSettingFields
export const fetchAdvancedSettingFields = () => defaultAdvancedSettingFields
