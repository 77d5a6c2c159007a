import {useSwitch} from '@/core/remoteConfig/values'

/** Whether a filter panel may offer Instant and Proses Kilat, as its props. */
export const useFeatureSwitches = () => ({
  isInstantFilterActive: useSwitch('INSTANT_FILTER'),
  isKilatFilterActive: useSwitch('KILAT_FILTER'),
})
