import {NavigationContext} from '@react-navigation/native'
import {use, useEffect, useState} from 'react'

import {resetCell, type Cell} from '@/core/state/cells'
import {useCell} from '@/core/state/useCell'

import type {TextInputHandle} from '../input/TextInput'
import type {FormFieldProps} from './FormField'

/** For each field that breaks a rule, the line that says so. */
export type Problems<Values> = Partial<Record<keyof Values, string>>

type TextName<Values> = {
  [Name in keyof Values]-?: Values[Name] extends string ? Name : never
}[keyof Values]

type Options<Values> = {
  problemsOf?: (values: Values) => Problems<Values>
  /** For a form in a tab, which stays mounted when it is left. */
  emptiesOnBlur?: boolean
  /** Several screens fill the one cell, and the frame around them empties it. */
  isOneOfSteps?: boolean
}

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>

/**
 * A form whose values lie in a cell, where its task reads them. They outlast a failed save and a
 * screen that opens on top, and are emptied when the component that calls this goes.
 */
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

  /** The props of a text field. The return key moves on to `next`. */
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

  /** Has every field say what is wrong with it, also one that was never left. */
  const showProblems = () => setLeftFields(Object.keys(values) as (keyof Values)[])

  return {values, change, field, showProblems}
}
