import {useEffect} from 'react'
import {StyleSheet} from 'react-native'

import {tellReconnected} from '@/core/hooks/useOnReconnect'
import {requestMissingProfile} from '@/core/member/tasks'
import {retryFailedRequests} from '@/core/query/queryClient'
import {showSnackbar} from '@/core/snackbar'
import {runTask} from '@/core/tasks/runTask'
import {useTaskResult} from '@/core/tasks/useTaskResult'
import {catchUpCounters, DoFetchCounter} from '@/shared/notifications/counters'
import {Button} from '@/ui/buttons/Button'
import {Overlay} from '@/ui/modal/Overlay'
import {Image} from '@/ui/picture/Image'
import {prefetchPicture} from '@/ui/picture/Picture'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {useIsConnected} from './useIsConnected'

/** Delays loading this screen's picture, so that the first screen's pictures come first. */
const PREFETCH_DELAY_MS = 3000

/** Covers the app while the phone is offline. The member can't close it. */
export function NetworkErrorScreen() {
  const isConnected = useIsConnected()
  const retry = DoFetchCounter()

  // Loads the picture ahead: without a connection, a browser can't do it any more.
  useEffect(() => {
    const timer = setTimeout(prefetchPicture, PREFETCH_DELAY_MS, images.connectionNotFound)
    return () => clearTimeout(timer)
  }, [])

  // While the phone is offline, the effect returns `requestMissing`. React calls it as the clean-up
  // once the connection is back.
  useEffect(() => (isConnected ? undefined : requestMissing), [isConnected])

  useTaskResult(retry, (_, error) => {
    if (isConnected) return
    showSnackbar(
      error
        ? 'Terjadi kesalahan pada sistem, silakan coba beberapa saat lagi.'
        : 'Koneksi tidak ditemukan, harap periksa kembali koneksi.',
    )
  })

  return (
    <Overlay visible={!isConnected} label="Ooooppss">
      <View size="normal" flex style={styles.page}>
        <Image source={images.connectionNotFound} style={styles.picture} />
        <Text role="heading" type="fs18fw700White">
          Ooooppss
        </Text>
        <Text center type="fs16fw400White">
          Koneksimu sepertinya terputus. Coba muat ulang atau tunggu beberapa saat
        </Text>
        <Button
          preset="button48activesuccess"
          text="Coba Lagi"
          loading={retry.loading}
          disabled={retry.loading}
          onPress={() => void retry.execute()}
          style={styles.button}
        />
      </View>
    </Overlay>
  )
}

/** Sends those requests again that failed for lack of a connection. */
function requestMissing() {
  requestMissingProfile()
  void runTask(catchUpCounters)
  void retryFailedRequests()
  tellReconnected()
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space8,
    paddingHorizontal: spacings.space30,
    backgroundColor: colors.background,
  },
  picture: {width: spacings.space300, height: spacings.space300},
  button: {width: spacings.space300, marginTop: spacings.space16},
})
