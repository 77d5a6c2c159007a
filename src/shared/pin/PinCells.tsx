import {useRef, type ComponentProps} from 'react'

import {useFocusSoon} from '@/core/hooks/useFocusSoon'
import {CodeCells, type CodeCellsHandle} from '@/ui/input/CodeCells'

type Props = Omit<ComponentProps<typeof CodeCells>, 'ref' | 'secure' | 'label'>

/** The six boxes for the digits of a PIN. They take the focus whenever they are empty. */
export function PinCells(props: Props) {
  const cells = useRef<CodeCellsHandle>(null)
  useFocusSoon(props.value === '', () => cells.current?.focus())

  return <CodeCells secure ref={cells} label="PIN" {...props} />
}
