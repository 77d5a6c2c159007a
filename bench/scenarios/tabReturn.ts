/*
 * Measures the way back to the first tab after a visit to the account tab, in the floor app and in
 * the app. Each run names a text for both tabs, by which the probe knows which screen is shown.
 */
import {defineScenario} from '../frame/scenario.ts'
import {measureTabReturn} from '../probes/tabReturn.ts'

export const tabReturn = defineScenario({
  title: 'Return to a tab',
  figures: {
    returnMs: {label: 'from press to picture', unit: 'ms', aim: 'ratio at most 1.2'},
    builtUnopened: {label: 'tabs built before they were opened', unit: '', aim: 'none'},
  },
  async floor(visit) {
    await visit.app.open()
    return measureTabReturn(visit, {label: 'Produk', shows: /^Rp/}, {label: 'Akun', shows: 'Tamu'})
  },
  async app(visit) {
    await visit.app.open({as: 'buyer'})
    const home = {label: 'Marketplace', shows: /^Rp/}
    return measureTabReturn(visit, home, {label: 'Akun', shows: 'Pengaturan'})
  },
})
