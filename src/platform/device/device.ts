/*
 * Describes the browser as a device, once at load, under an id kept in local storage.
 */
import appIdentity from '../appIdentity.json'
import {randomId} from '../common/randomId'
import {readLocal, writeLocal} from '../keyValueStore/localValues'
import type {Device} from './contract'

const DEVICE_ID_KEY = '@DEVICE_ID'

const id = readLocal(DEVICE_ID_KEY) ?? randomId()
writeLocal(DEVICE_ID_KEY, id)

const {userAgent, vendor, platform} = navigator
/**
 * The leftmost match wins: "Chrome/120.0 Safari/537.36" gives Chrome and 120.0, although Safari is
 * named too.
 */
const [, browser = 'Browser', version = '0'] =
  /(Firefox|Chrome|Safari)\/([\d.]+)/.exec(userAgent) ?? []

export const device: Device = {
  id,
  manufacturer: vendor || browser,
  brand: browser,
  model: platform || browser,
  os: 'web',
  osVersion: version,
  appVersion: appIdentity.version,
  userAgent,
  canSetUserAgent: false,
}
