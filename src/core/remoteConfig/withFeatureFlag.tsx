import type {ComponentType} from 'react'

import type {SwitchName} from './keys'
import {useSwitch} from './values'

/** `withFeatureFlag('REVAMP_CART')(OldCart)(NewCart)` draws the form that the switch asks for. */
export const withFeatureFlag =
  (name: SwitchName) =>
  <Props extends object>(OffForm: ComponentType<Props>) =>
  (OnForm: ComponentType<Props>) =>
    function Switched(props: Props) {
      return useSwitch(name) ? <OnForm {...props} /> : <OffForm {...props} />
    }
