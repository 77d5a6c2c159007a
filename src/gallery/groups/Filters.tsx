/*
 * Drives two filter bars, two rows of tabs, chips and a brand dropdown from local state and fixed
 * sample data. A brand passes through two stages: the filter works on `pending`, and applying
 * copies that to `applied`. The dropdown skips the first stage and writes `applied` at once. The
 * remaining options share one list of switched-on texts.
 */
import {useState} from 'react'

import {showSnackbar} from '@/core/snackbar'
import {FilterDropdown} from '@/shared/filter/FilterDropdown'
import {useGetFilterData} from '@/shared/filter/useGetFilterData'
import {Chip} from '@/ui/buttons/Chip'
import {Filter} from '@/ui/filter/Filter'
import type {FilterChoice} from '@/ui/filter/types'
import {TopTabs} from '@/ui/tabs/TopTabs'
import {images} from '@/ui/theme/images'

import {Specimen, Specimens} from '../Specimen'

const ALL_BRANDS = {id: '0', name: 'Semua Brand'}
/**
 * Ids follow the position, so 'Arena Naga' gets '1' and 'Zona Tempur' '7'. They start at 1 because
 * '0' belongs to ALL_BRANDS.
 */
const BRANDS = [
  'Arena Naga',
  'Balap Kota',
  'Legenda Pendekar Nusantara Bangkit Kembali Edisi Dua',
  'Kebun Ceria',
  'Pulau Harta',
  'Raja Catur',
  'Zona Tempur',
].map((name, index) => ({id: String(index + 1), name}))

export function Filters() {
  const [pending, setPending] = useState<FilterChoice>(ALL_BRANDS)
  const [applied, setApplied] = useState<FilterChoice>(ALL_BRANDS)
  const [switchedOn, setSwitchedOn] = useState(['Berlian', 'Instant'])
  const [isUnfolded, setUnfolded] = useState(true)
  // Shared by both rows of tabs. The first row holds just ids '1' and '2', so choosing '3' in the
  // second leaves the first with no matching tab.
  const [tabId, setTabId] = useState('1')
  const brands = useGetFilterData(BRANDS, pending, setPending)

  // The text is the identity of an option, so 'Instant' in the delivery section and any other
  // option with that text would switch together. From ['Berlian', 'Instant'], pressing 'Instant'
  // gives ['Berlian'], and pressing it again appends it.
  const toggle = (text: string) => ({
    text,
    selected: switchedOn.includes(text),
    onPress: () =>
      setSwitchedOn(on => (on.includes(text) ? on.filter(other => other !== text) : [...on, text])),
  })
  const bar = {
    modalFilterData: [
      {title: 'Brand', options: brands.chipsData, moreOptions: brands.data},
      {title: 'Jenis Pengiriman', options: ['Proses Kilat', 'Instant'].map(toggle)},
      {title: 'Rating Produk', options: [{...toggle('4 ke atas'), iconLeft: images.iconFullStar}]},
    ],
    onApply: () => setApplied(pending),
    onReset: () => setApplied(ALL_BRANDS),
    // Drops a brand that was picked but not applied: with '3' pending and '1' applied, `pending`
    // returns to '1'.
    onResetLocal: () => setPending(applied),
  }

  return (
    <>
      <TopTabs look="settings" tabs={BRANDS.slice(0, 2)} selectedId={tabId} onPress={setTabId} />
      <TopTabs tabs={BRANDS} selectedId={tabId} onPress={setTabId} />
      <Filter
        {...bar}
        appliedFilter={applied.id !== ALL_BRANDS.id}
        topFilterData={['Berlian', 'Paket Mingguan', 'Skin', 'Tiket Musim'].map(toggle)}
      />
      <Filter {...bar} appliedFilter loading topFilterData={[toggle('Skin')]} />
      <Specimens>
        <Specimen title="Chips" row>
          <Chip id="Dihapus" text="Arena Naga" onPress={showSnackbar} />
          <Chip id="Ditambah" text="Balap Kota" isAddRightIcon onPress={showSnackbar} />
        </Specimen>
        <FilterDropdown
          nameDropdown="Brand"
          show={isUnfolded}
          setShow={setUnfolded}
          listData={[ALL_BRANDS, ...BRANDS]}
          selectedId={applied.id}
          selectedName={applied.name}
          onPressItem={brand => {
            setApplied(brand)
            setUnfolded(false)
          }}
        />
      </Specimens>
    </>
  )
}
