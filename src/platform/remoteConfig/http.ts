/*
 * Keeps the remote configuration in memory, fetches it over HTTP and saves a copy for the next
 * start. Texts come from the active values first, then from the defaults. A failed fetch changes
 * neither `active` nor `fetchedAt`, so the old values stay and the next call isn't held back by
 * the interval.
 */
import {callService} from '../common/http/request'
import {parseRecord, toTexts} from '../common/json'
import {keyValueStore} from '../keyValueStore/keyValueStore'
import type {RemoteConfigService} from './contract'

export const REMOTE_CONFIG_KEY = '@REMOTE_CONFIG'

/** @param activeAtLoad the values to start with; if null, `restore` loads the last fetched ones */
export function createHttpRemoteConfig(
  activeAtLoad: Record<string, unknown> | null,
): RemoteConfigService {
  let active = activeAtLoad && toTexts(activeAtLoad)
  let defaults: Record<string, string> = {}
  let minimumIntervalMs = 0
  // Lets the first fetch pass the interval check, however long the interval is.
  let fetchedAt = -Infinity
  let running: Promise<void> | undefined

  async function fetchValues() {
    const values = parseRecord(await callService('GET', '/remote-config'))
    if (!values) throw new Error('The remote configuration is not readable')
    active = toTexts(values)
    fetchedAt = Date.now()
    keyValueStore.setMany([[REMOTE_CONFIG_KEY, JSON.stringify(active)]]).catch(() => {})
  }

  return {
    async restore() {
      const [stored] = await keyValueStore.getMany([REMOTE_CONFIG_KEY]).catch(() => [])
      // If a fetch was quicker than the storage, its values stay.
      active ??= toTexts(parseRecord(stored) ?? {})
    },
    hasValues: () => Object.keys(active ?? {}).length > 0,
    getText: key => active?.[key] ?? defaults[key] ?? '',
    setDefaults(values) {
      defaults = values
    },
    setMinimumFetchIntervalMs(intervalMs) {
      minimumIntervalMs = intervalMs
    },
    async fetchAndActivate() {
      if (Date.now() - fetchedAt < minimumIntervalMs) return
      // Callers that come during a fetch wait for that one and share its failure. Clearing
      // `running` afterwards lets a later call start a new one.
      running ??= fetchValues().finally(() => (running = undefined))
      await running
    },
  }
}
