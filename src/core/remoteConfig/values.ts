import {useSyncExternalStore} from 'react'

import {remoteConfigService} from '@/platform/remoteConfig/remoteConfigService'

import {ENV} from '../environment'
import {cell, readCell, watchCell, writeCell} from '../state/cells'
import type {RemoteTextName, SwitchName} from './keys'

/** Counts the activations of remote values. After each, `useSwitch` reads its switch again. */
export const aRemoteConfigActivations = cell('@app/remoteConfigActivations', 0)

const TRUE_TEXTS = ['1', 'true', 't', 'yes', 'y', 'on']

export const generateFinalFlagName = (name: string, env = ENV) =>
  ['production', 'beta'].includes(env.toLowerCase()) ? name : `${name}_STG`

/**
 * For event handlers and tasks. Components use `useSwitch`, which redraws them when the value
 * changes.
 */
export function getValueRemoteConfig(name: SwitchName, type?: 'boolean'): boolean
export function getValueRemoteConfig(name: RemoteTextName, type: 'string'): string
export function getValueRemoteConfig(name: RemoteTextName, type: 'number'): number
export function getValueRemoteConfig(name: string, type = 'boolean'): unknown {
  const text = remoteConfigService.getText(generateFinalFlagName(name))
  if (type === 'boolean') return TRUE_TEXTS.includes(text.toLowerCase())
  if (type === 'number') return Number(text) || 0
  if (type === 'string') return text
}

const watchActivations = (onChange: () => void) => watchCell(aRemoteConfigActivations, onChange)

/** Whether a feature is switched on in the remote configuration. */
export const useSwitch = (name: SwitchName) =>
  useSyncExternalStore(watchActivations, () => getValueRemoteConfig(name))

const aFixedSwitches = cell<{[Name in SwitchName]?: boolean}>('@app/fixedSwitches', {})

function readFixedSwitch(name: SwitchName) {
  const fixed = readCell(aFixedSwitches)[name]
  if (fixed !== undefined) return fixed

  const isOn = getValueRemoteConfig(name)
  // Until a configuration is active, "off" only means "not known yet", so it is not kept.
  if (remoteConfigService.hasValues()) writeCell(aFixedSwitches, held => ({...held, [name]: isOn}))
  return isOn
}

/**
 * Like `useSwitch`, but keeps the first known value, so that no tab disappears while it is in use.
 */
export const useFixedSwitch = (name: SwitchName) =>
  useSyncExternalStore(watchActivations, () => readFixedSwitch(name))
