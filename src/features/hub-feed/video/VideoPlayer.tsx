/*
 * Plays a video and moves through stages that decide which timer runs. From "waiting", a status
 * other than loading leads to "settled", and 30 seconds without one lead to "offering", which
 * shows the question. The member's answer picks the delay before `onLeave` is called.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet} from 'react-native'

import {VideoPlayerView} from '@/ui/media/VideoPlayerView'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'

import {OutsideVideoQuestion} from './OutsideVideoQuestion'

const PATIENCE_MS = 30_000
const LEAVES_AFTER_MS = {declined: 500, openedOutside: 5_000}

type Stage = 'waiting' | 'settled' | 'offering' | keyof typeof LEAVES_AFTER_MS

/** If a video takes too long to load, the member can open it outside the app. */
export function VideoPlayer({url, onLeave}: {url: string; onLeave: () => void}) {
  const [stage, setStage] = useState<Stage>('waiting')
  // Lets the timer call the latest `onLeave` without having it as a dependency, since a new
  // function on each render would start the wait afresh.
  const leave = useEffectEvent(onLeave)

  useEffect(() => {
    if (stage === 'settled' || stage === 'offering') return
    const timer =
      stage === 'waiting'
        ? setTimeout(() => setStage('offering'), PATIENCE_MS)
        : setTimeout(() => leave(), LEAVES_AFTER_MS[stage])
    return () => clearTimeout(timer)
  }, [stage])

  return (
    <>
      <VideoPlayerView
        autoPlay
        uri={url}
        spinnerColor={colors.primaryPurple}
        onStatusChange={status => {
          // Only a waiting player settles. A video that becomes ready after 31 seconds must not
          // close the question that is already open.
          if (status !== 'loading') setStage(now => (now === 'waiting' ? 'settled' : now))
        }}
        style={styles.box}
      />
      <OutsideVideoQuestion
        url={url}
        visible={stage === 'offering'}
        headerText="Mohon maaf"
        textDesc="Video ini tidak dapat diputar menggunakan video player kami, apakah anda ingin melanjutkan membuka video diluar aplikasi?"
        onOpened={() => setStage('openedOutside')}
        onClose={() => setStage('declined')}
      />
    </>
  )
}

const styles = StyleSheet.create({box: {height: spacings.space300, marginTop: spacings.space150}})
