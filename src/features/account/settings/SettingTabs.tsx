import type {Cell} from '@/core/state/cells'
import {useCell} from '@/core/state/useCell'
import {TopTabs} from '@/ui/tabs/TopTabs'

type Props = {
  names: readonly string[]
  /**
   * The name of the chosen tab. It is kept when the screen closes, and the next visit begins with
   * it.
   */
  chosen: Cell<string>
}

export function SettingTabs({names, chosen}: Props) {
  const [selected, select] = useCell(chosen)
  const tabs = names.map(name => ({id: name, name}))

  return <TopTabs look="settings" tabs={tabs} selectedId={selected} onPress={select} />
}
