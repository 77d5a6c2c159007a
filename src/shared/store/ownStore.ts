import type {Answer} from '@/core/api/envelope'
import {getStoreProfileSettings} from '@/core/member/api'
import {aStoreProfileByToken} from '@/core/member/cells'
import {holdRecord} from '@/core/member/tasks'
import type {OwnStoreProfile} from '@/core/member/types'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

/** Loads the member's own store. It takes a token, since it runs before the session is active. */
export const GetSellerProfileTokenTask: Task<[token: string], Answer<OwnStoreProfile>> =
  ({set}) =>
  async token => {
    const request = getStoreProfileSettings(token)
    await holdRecord(set, aStoreProfileByToken, request)
    return request
  }

/** @offered Unused for now: the sign-in runs the task without this hook. */
export const DoGetSellerProfile = () => useTask(GetSellerProfileTokenTask, {secret: true})
