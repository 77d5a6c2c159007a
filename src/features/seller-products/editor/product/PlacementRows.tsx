/*
 * Shows the rows that place a product in the catalogue, each with its own choice sheet. A choice
 * is written to the shared draft, and the changed placement comes back as a prop that decides how
 * many rows are drawn. For a saved product the rows can't be pressed; they fill up one after
 * another as useProductEditor finds the stored ids in the loaded lists, and the row where this
 * stops shows the reason.
 */
import {Fragment, useState} from 'react'

import {writeCell} from '@/core/state/cells'
import {LoadFailure} from '@/ui/feedback/LoadFailure'

import type {SellerProductDetail} from '../addProductApi'
import {aProductDraft} from '../addProductState'
import {withChoice} from '../draft'
import {ChoiceSheet} from '../parts/ChoiceSheet'
import {LEVELS, type Choice, type Level, type Placement} from '../types'
import {AddProductSelectorRow} from './AddProductSelectorRow'
import type {CatalogueLists} from './useProductEditor'

const LABELS = {category: 'Kategori', brand: 'Brand', server: 'Server', group: 'Group'}

const GONE = 'Sudah tidak ada di katalog, jadi produk tidak dapat diubah'

type Props = {
  placement: Partial<Placement>
  lists: CatalogueLists
  /** The product as the server has it, once it has loaded. */
  stored?: SellerProductDetail
  isEdit: boolean
  onChosen: () => void
}

/** One row each for category, brand, game server and group. A choice makes the next row appear. */
export function PlacementRows({placement, lists, stored, isEdit, onChosen}: Props) {
  const [openLevel, setOpenLevel] = useState<Level>()
  // The first level without a choice is the last row shown. With category and brand chosen this is
  // `server`, so three rows appear; with all four chosen it is undefined and all rows appear.
  const nextLevel = LEVELS.find(level => !placement[level])
  const shown = nextLevel ? LEVELS.slice(0, LEVELS.indexOf(nextLevel) + 1) : LEVELS

  function choose(level: Level, choice: Choice) {
    writeCell(aProductDraft, draft => withChoice(draft, level, choice))
    onChosen()
  }

  return shown.map(level => {
    const list = lists[level]
    // The category is left out because useProductEditor looks up only the brand, server and group
    // in their lists.
    const isStuck = isEdit && level === nextLevel && level !== 'category'
    if (isStuck && list.status === 'failed') {
      return <LoadFailure key={level} text={list.message} onRetry={list.reload} />
    }
    const storedId = stored?.[`${level}_id`]
    // If the list does hold the stored id, the choice is about to be filled in and the row keeps
    // its spinner. If not, the row would wait forever, so GONE takes the place of the name.
    const isGone = isStuck && list.status === 'ready' && !list.data?.some(({id}) => id === storedId)
    return (
      <Fragment key={level}>
        <AddProductSelectorRow
          label={LABELS[level]}
          value={isGone ? GONE : placement[level]?.name}
          // A saved product can't be moved to another category, brand, server or group.
          disabled={isEdit}
          onPress={() => setOpenLevel(level)}
        />
        <ChoiceSheet
          title={LABELS[level]}
          visible={openLevel === level}
          choices={list}
          selected={placement[level]}
          onChosen={choice => choose(level, choice)}
          onClose={() => setOpenLevel(undefined)}
        />
      </Fragment>
    )
  })
}
