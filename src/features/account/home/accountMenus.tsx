import {MenuSection} from '@/ui/menu/MenuSection'

import {MenuRow} from '../menu/MenuRow'
import {
  menusAccount,
  menusCompany,
  menusOtherProducts,
  openMenuEntry,
  securityEntry,
  type MenuEntry,
} from '../menus'

// "Keamanan" stands here until the settings menu leads there.
const INFORMATION = [...menusAccount.slice(0, -1), securityEntry, ...menusAccount.slice(-1)]

export const InformationMenu = () => <Menu title="Informasi" entries={INFORMATION} />

export const OtherProductsMenu = () => <Menu title="Produk Lainnya" entries={menusOtherProducts} />

export const CompanyMenu = () => <Menu title="Perusahaan" entries={menusCompany} />

function Menu({title, entries}: {title: string; entries: readonly MenuEntry[]}) {
  return (
    <MenuSection title={title}>
      {entries.map(entry => (
        <MenuRow
          key={entry.title}
          title={entry.title}
          logo={entry.logo}
          toggle={entry.toggle}
          isLastItem={entry.isLastItem ?? entry === entries.at(-1)}
          onPress={() => openMenuEntry(entry)}
        />
      ))}
    </MenuSection>
  )
}
