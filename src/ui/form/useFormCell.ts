import type {Cell} from '@/core/state/cells'
import {useCell} from '@/core/state/useCell'

/** The values of a form that lives in a cell, and a way to change some of them. */
export function useFormCell<Form extends object>(formCell: Cell<Form>) {
  const [form, setForm] = useCell(formCell)
  const change = (fields: Partial<Form>) => setForm(current => ({...current, ...fields}))
  return [form, change] as const
}
