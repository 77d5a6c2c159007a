import {useSwitch} from '@/core/remoteConfig/values'

/** The two props that tell a filter panel whether it may offer Instant and Proses Kilat. */
export const useFeatureSwitches = () => ({
  isInstantFilterActive: useSwitch('INSTANT_FILTER'),
  isKilatFilterActive: useSwitch('KILAT_FILTER'),
})
