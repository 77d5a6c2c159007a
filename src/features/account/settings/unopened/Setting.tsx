/*
 * Picks one of two settings screens by the remote flag `REVAMP_EDIT_PROFILE_TIMELINE`.
 */
import {withFeatureFlag} from '@/core/remoteConfig/withFeatureFlag'

import {ClassicSetting} from './ClassicSetting'
import {SettingLists} from './SettingLists'

export const Setting = withFeatureFlag('REVAMP_EDIT_PROFILE_TIMELINE')(ClassicSetting)(SettingLists)
