export {useBackBehave, useBackBehave as useHardwareBackButton} from '@/core/hooks/useBackBehave'
export {useInvalidateSelector} from '@/core/hooks/useInvalidateSelector'
export {useMountEffect} from '@/core/hooks/useMountEffect'
export {usePersistNav} from '@/core/hooks/usePersistNav'
export {useDirectNavigation} from '@/core/navigation/useDirectNavigation'
export {useTask} from '@/core/tasks/useTask'
export {useGetFilterData} from '@/shared/filter/useGetFilterData'

export {useMountApp} from '@/app/useMountApp'
