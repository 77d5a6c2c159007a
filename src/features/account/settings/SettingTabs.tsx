import type {Cell} from '@/core/state/cells'
import {useCell} from '@/core/state/useCell'
import {TopTabs} from '@/ui/tabs/TopTabs'

type Props = {
  names: readonly string[]
  /** The name of the chosen tab. The cell keeps it when the screen closes. */
  chosen: Cell<string>
}

export function SettingTabs({names, chosen}: Props) {
  const [selected, select] = useCell(chosen)
  const tabs = names.map(name => ({id: name, name}))

  return <TopTabs look="settings" tabs={tabs} selectedId={selected} onPress={select} />
}
