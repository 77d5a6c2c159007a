import {useEffect, useRef, type ComponentProps} from 'react'

import {CodeCells, type CodeCellsHandle} from '@/ui/input/CodeCells'

/** Android opens no keyboard for a sheet whose window is still being made. */
const FOCUS_DELAY_MS = 100

type Props = Omit<ComponentProps<typeof CodeCells>, 'ref' | 'secure' | 'label'>

/** The six cells of a PIN sheet. They take the focus whenever they are empty. */
export function PinCells(props: Props) {
  const cells = useRef<CodeCellsHandle>(null)
  const isEmpty = props.value === ''

  useEffect(() => {
    if (!isEmpty) return
    const timer = setTimeout(() => cells.current?.focus(), FOCUS_DELAY_MS)
    return () => clearTimeout(timer)
  }, [isEmpty])

  return <CodeCells secure ref={cells} label="PIN" {...props} />
}
