/*
 * Binds three lists of menu entries to their Indonesian headings, so the account page can place
 * them without props.
 */
import {EntryMenu} from '../menu/EntryMenu'
import {menusAccount, menusCompany, menusOtherProducts} from '../menus'

export const InformationMenu = () => <EntryMenu title="Informasi" entries={menusAccount} />

export const OtherProductsMenu = () => (
  <EntryMenu title="Produk Lainnya" entries={menusOtherProducts} />
)

export const CompanyMenu = () => <EntryMenu title="Perusahaan" entries={menusCompany} />
