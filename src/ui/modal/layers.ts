import {createContext, use, useEffect} from 'react'

import {cell, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'

/** The open sheets and dialogs, the uppermost last. */
const aOpenLayers = cell<string[]>('@app/openLayers', [])

/** The id of the sheet or dialog around a component; undefined if it lies on a screen. */
export const LayerContext = createContext<string | undefined>(undefined)

/** Lists the sheet or dialog around the calling component as open, until the component unmounts. */
export function useRegisterLayer() {
  const layer = use(LayerContext)

  useEffect(() => {
    if (layer === undefined) return
    writeCell(aOpenLayers, layers => [...layers, layer])
    return () => writeCell(aOpenLayers, layers => layers.filter(one => one !== layer))
  }, [layer])
}

/** Whether no sheet or dialog is open above the calling component. */
export function useIsUppermost() {
  const layer = use(LayerContext)
  return useCellValue(aOpenLayers).at(-1) === layer
}
