import {NavigationContext} from '@react-navigation/native'
import {use, useEffect, useState} from 'react'

import {resetCell, type Cell} from '@/core/state/cells'
import {useCell} from '@/core/state/useCell'

import type {TextInputHandle} from '../input/TextInput'
import type {FormFieldProps} from './FormField'

/** The error message of each invalid field. */
export type Problems<Values> = Partial<Record<keyof Values, string>>

type TextName<Values> = {
  [Name in keyof Values]-?: Values[Name] extends string ? Name : never
}[keyof Values]

type Options<Values> = {
  problemsOf?: (values: Values) => Problems<Values>
  /** Empties the form when its screen is left. For a form in a tab, which stays mounted. */
  emptiesOnBlur?: boolean
  /** For one step of a longer form: its values stay on unmounting, and the parent clears them. */
  isOneOfSteps?: boolean
}

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>

/** Keeps a form's values in `formCell` until the form unmounts. */
export function useForm<Values extends object>(
  formCell: Cell<Values>,
  {problemsOf, emptiesOnBlur, isOneOfSteps}: Options<Values> = {},
) {
  const [values, setValues] = useCell(formCell)
  const [leftFields, setLeftFields] = useState<(keyof Values)[]>([])
  const [inputs] = useState(() => new Map<keyof Values, TextInputHandle | null>())
  const navigation = use(NavigationContext)
  const problems = problemsOf?.(values)

  useEffect(() => (isOneOfSteps ? undefined : () => resetCell(formCell)), [formCell, isOneOfSteps])
  useEffect(() => {
    if (!emptiesOnBlur) return
    return navigation?.addListener('blur', () => {
      resetCell(formCell)
      setLeftFields([])
    })
  }, [emptiesOnBlur, navigation, formCell])

  const change = (fields: Partial<Values>) => setValues(current => ({...current, ...fields}))

  /** The props of the field for one value. The return key focuses the field `next`. */
  function field(name: TextName<Values>, {next}: {next?: TextName<Values>} = {}): FormFieldProps {
    return {
      ref: input => void inputs.set(name, input),
      value: values[name] as string,
      onChangeText: text => setValues(current => ({...current, [name]: text})),
      onNext: next && (() => inputs.get(next)?.focus()),
      onLeave: () => setLeftFields(names => (names.includes(name) ? names : [...names, name])),
      problem: problems && ((leftFields.includes(name) && problems[name]) || ''),
    }
  }

  /** Shows the errors of all fields, even of those that the member has not left yet. */
  const showProblems = () => setLeftFields(Object.keys(values) as (keyof Values)[])

  return {values, change, field, showProblems}
}
