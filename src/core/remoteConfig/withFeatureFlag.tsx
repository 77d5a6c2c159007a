import type {ComponentType} from 'react'

import type {SwitchName} from './keys'
import {useSwitch} from './values'

/**
 * `withFeatureFlag('REVAMP_CART')(OldCart)(NewCart)` draws `NewCart` while the switch is on,
 * otherwise `OldCart`.
 */
export const withFeatureFlag =
  (name: SwitchName) =>
  <Props extends object>(OffForm: ComponentType<Props>) =>
  (OnForm: ComponentType<Props>) =>
    function Switched(props: Props) {
      return useSwitch(name) ? <OnForm {...props} /> : <OffForm {...props} />
    }
