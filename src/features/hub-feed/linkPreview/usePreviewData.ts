import {useEffect, useEffectEvent, useState} from 'react'
import {LayoutAnimation} from 'react-native'

import {runTask} from '@/core/tasks/runTask'

import {getPreviewDataTask, type PreviewData} from './previewData'

const TYPING_PAUSE_MS = 3000

export type PreviewRequest = {
  text: string
  /** True: accepts videos only from YouTube. False: also accepts links to video files. */
  youtubeConfig?: boolean
  requestTimeout?: number
  enableAnimation?: boolean
  /** Shown from the start, until the text's own preview has been fetched. */
  previewData?: PreviewData
  /**
   * Called once the typing has stopped. The preview is undefined for an empty text, and an empty
   * object if no page could be loaded.
   */
  onPreviewDataFetched?: (preview?: PreviewData) => void
}

/** Loads the preview of a text once the typing has stopped. */
export function usePreviewData(request: PreviewRequest) {
  const {text, requestTimeout, youtubeConfig} = request
  const [shown, setShown] = useState({text, isWaiting: true, preview: request.previewData})
  if (shown.text !== text) setShown({...shown, text, isWaiting: true})

  const show = useEffectEvent((preview?: PreviewData) => {
    if (request.enableAnimation) LayoutAnimation.easeInEaseOut()
    setShown({text, isWaiting: false, preview})
    request.onPreviewDataFetched?.(preview)
  })

  useEffect(() => {
    let isCurrent = true
    const timer = setTimeout(async () => {
      if (!text) return show(undefined)
      const preview = await runTask(getPreviewDataTask, text, requestTimeout, youtubeConfig)
      if (isCurrent) show(preview)
    }, TYPING_PAUSE_MS)

    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [text, requestTimeout, youtubeConfig])

  return shown
}
