import {SWITCHES_ON} from '../../sandbox/services/remoteConfig.ts'

/** For a browser test that must pass both with the newer screens and with the older ones. */
export const BOTH_LOOKS = [
  {look: 'as the switches start', isRevamped: true, switches: {}},
  {
    look: 'with all switches off',
    isRevamped: false,
    switches: Object.fromEntries(SWITCHES_ON.map(name => [name, false])),
  },
]
