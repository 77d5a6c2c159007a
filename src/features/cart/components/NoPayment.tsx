import type {ReactNode} from 'react'

import {Empty} from '@/ui/feedback/Empty'

/** For a checkout or a result that has nothing to show, as after a reload of the browser. */
export function NoPayment({text, children}: {text?: string; children?: ReactNode}) {
  return (
    <Empty picture="notFound" title="Data tidak ditemukan" text={text}>
      {children}
    </Empty>
  )
}
