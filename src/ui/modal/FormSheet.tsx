import type {ReactNode} from 'react'

import {percentOfHeight} from '@/ui/theme/metrics'

import {ModalView} from './ModalView'

type Props = {
  title: string
  heightPercent: number
  visible: boolean
  onClose: () => void
  children: ReactNode
}

/** A sheet of a fixed height. A press beside it does not close it, so that no input is lost. */
export function FormSheet({title, heightPercent, visible, onClose, children}: Props) {
  const height = percentOfHeight(heightPercent)

  return (
    <ModalView
      ignoresBackdrop
      visible={visible}
      onRequestClose={onClose}
      headerText={title}
      headerType="fs20fw700White"
      animationType="slide"
      maxHeight={height}
      style={{height}}
    >
      {children}
    </ModalView>
  )
}
