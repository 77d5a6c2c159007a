/*
 * Holds the onboarding's requests: one gets a generated username, one saves the choices, and one
 * marks the onboarding as done.
 */
import {apiClient} from '@/core/api/clients'
import {
  PROFILE_FEED_GENERATE_USERNAME,
  PROFILE_FEED_ONBOARDING,
  PROFILE_FEED_UPDATE_ONBOARD,
} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {id, record} from '@/core/api/shape'
import type {GamePreference} from '@/core/member/types'

import {gameFields} from '../games/gamesApi'

export type OnboardChoices = {username: string; fav_games: GamePreference[]}

export const getGeneratedUsername = () =>
  send(apiClient, {
    path: PROFILE_FEED_GENERATE_USERNAME,
    onFailure: 'serverBody',
    expects: record({username: id}),
  })

/**
 * The username `ana` with one game of id 7 is sent as `username: 'ana'` and `fav_games[0]: 7`. Of
 * each game, only the id goes out.
 */
export const updateOnboard = ({username, fav_games}: OnboardChoices) =>
  send(apiClient, {
    path: PROFILE_FEED_UPDATE_ONBOARD,
    form: {username, ...gameFields(fav_games)},
    onFailure: 'outcome',
  })

export const postFinishOnboard = () =>
  send(apiClient, {
    path: PROFILE_FEED_ONBOARDING,
    form: {had_onboard: '1'},
    onFailure: 'outcome',
  })
