// Exports the shared hooks from one module. The app itself doesn't use it: it imports each hook
// from its own file, so that a screen loads only what it uses.
export {useBackBehave, useBackBehave as useHardwareBackButton} from '@/core/hooks/useBackBehave'
export {useInvalidateSelector} from '@/core/hooks/useInvalidateSelector'
export {useMountEffect} from '@/core/hooks/useMountEffect'
export {usePersistNav} from '@/core/hooks/usePersistNav'
export {useDirectNavigation} from '@/core/navigation/useDirectNavigation'
export {useTask} from '@/core/tasks/useTask'
export {useGetFilterData} from '@/shared/filter/useGetFilterData'

export {useMountApp} from '@/app/useMountApp'
