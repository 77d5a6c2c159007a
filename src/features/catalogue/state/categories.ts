import type {Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import {cell} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

import {getCategories} from '../api/catalogueApi'
import type {CategoryRecord} from '../api/types'

/**
 * All categories, loaded at the app's start. The filter panels read here which of them have Proses
 * Kilat products.
 */
export const aCategoriesSearchProducts = cell<CategoryRecord[]>('categoriesSearchProducts', [])

export const getCategoriesSearchProductTask: Task<
  [token?: string, sectionId?: string],
  Answer<CategoryRecord[]>
> =
  ({set, snapshot}) =>
  async (token, sectionId) => {
    const answer = await getCategories(token ?? snapshot(sToken), sectionId ?? '')
    if (answer?.data?.length) set(aCategoriesSearchProducts, answer.data)
    return answer
  }

/** @offered Unused for now: the app's start runs the task without this hook. */
export const DoGetCategoriesSearchProduct = () => useTask(getCategoriesSearchProductTask)
