import {useState} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {useOnReturn} from '@/core/hooks/useOnReturn'
import {readCell, resetCell, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'

import {aListVoucherValue} from '../../codes/voucherCodeCells'
import {useVoucherCount} from '../../codes/voucherCodeState'
import {aProductDraft} from '../addProductState'
import {withVariation} from '../draft'
import {
  canSave,
  cancelledEntry,
  nameProblemOf,
  savedEntry,
  stockOf,
  valuesOf,
  type VariationValues,
} from './rules'

export type VariationForm = ReturnType<typeof useVariationForm>

/**
 * The values of the variation form. `save` writes them to the product's draft. `cancel` writes only
 * the voucher codes, which the seller has already confirmed on another screen.
 */
export function useVariationForm(askedPosition: number | undefined) {
  // Read only once: "Simpan Variasi" adds this variation to the draft, and the closing form would
  // say that its name is taken.
  const [draft] = useState(() => readCell(aProductDraft))
  const {variations} = draft
  const [{item, position, number}] = useState(() => {
    const item = askedPosition === undefined ? undefined : variations[askedPosition]
    const position = item && askedPosition
    return {item, position, number: (position ?? variations.length) + 1}
  })
  const [values, setValues] = useState(() => valuesOf(item))

  const codes = useCellValue(aListVoucherValue)
  useMountEffect(() => {
    writeCell(aListVoucherValue, item?.voucher ?? [])
    return () => resetCell(aListVoucherValue)
  })

  const counted = useVoucherCount(values.instant ? item?.id : undefined)
  const [hasManagedCodes, setManagedCodes] = useState(item?.hasManagedCodes)
  useOnReturn(() => setManagedCodes(true))

  const facts = {values, item, codes, count: counted.count, hasManagedCodes}
  const nameProblem = item ? undefined : nameProblemOf(values, draft)

  function save() {
    const change = {entry: savedEntry(facts), position, removedImages: values.removedImages}
    writeCell(aProductDraft, draft => withVariation(draft, change))
  }

  function cancel() {
    const entry = cancelledEntry(facts)
    if (entry) writeCell(aProductDraft, draft => withVariation(draft, {entry, position}))
  }

  return {
    item,
    number,
    values,
    setValues,
    change: (fields: Partial<VariationValues>) => setValues(now => ({...now, ...fields})),
    stock: stockOf(facts).shown,
    isCounting: counted.isFetching,
    nameProblem,
    canSave: canSave(facts) && !nameProblem,
    save,
    cancel,
  }
}
