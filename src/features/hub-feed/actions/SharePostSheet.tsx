/*
 * Offers the ways to share a post in a sheet behind the share button. Choosing a way runs the
 * share task for the post, with a spinner in place of that way's icon. The sheet closes once the
 * task reports success. The button is disabled for posts that are read-only.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Spinner} from '@/ui/feedback/Spinner'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {isReadOnly} from '../state/posts'
import type {TimelinePost} from '../state/types'
import {BAR_ICON_SIZE, BarButton} from './BarButton'
import {DoSharePost, type ShareWay} from './sharing'
import {useSheetOf} from './useSheetOf'

/**
 * Also the height of the spinner, so that the label below doesn't move when the spinner replaces
 * an icon.
 */
const ICON_SIZE = spacings.space48
/**
 * `way` serves as the React key, the visible text and the argument of the share task, so changing
 * a text here means changing `ShareWay` as well.
 */
const WAYS: {way: ShareWay; icon: ImageKey}[] = [
  {way: 'Facebook', icon: 'iconFacebookSquare'},
  {way: 'Twitter', icon: 'iconTwitterSquare'},
  {way: 'WhatsApp', icon: 'iconWhatsAppSquare'},
  {way: 'Salin Link', icon: 'iconLinkSquare'},
]

/** The share button of a post, with its sheet. */
export function SharePostSheet({post, isDetail}: {post: TimelinePost; isDetail?: boolean}) {
  const sheet = useSheetOf(post.id)

  return (
    <>
      <BarButton
        label="Bagikan"
        showsLabel={isDetail}
        disabled={isReadOnly(post)}
        onPress={sheet.open}
      >
        <Icon name="iconShareTimeline" size={BAR_ICON_SIZE} />
      </BarButton>
      {sheet.isOpen && <Ways post={post} onClose={sheet.close} />}
    </>
  )
}

function Ways({post, onClose}: {post: TimelinePost; onClose: () => void}) {
  const share = DoSharePost(post.id)
  // Keeps its value after the task ends, which is why the spinner also depends on `share.loading`.
  const [chosen, setChosen] = useState<ShareWay>()

  // Records the way before the task starts, so the spinner appears on the pressed icon. A falsy
  // result leaves the sheet open, and the viewer can try again or choose another way.
  async function choose(way: ShareWay) {
    setChosen(way)
    if (await share.execute(post, way)) onClose()
  }

  return (
    <ModalView visible headerText="Bagikan Postingan" onRequestClose={onClose}>
      <View size="normal" row>
        {WAYS.map(({way, icon}) => (
          <PressArea
            key={way}
            aria-label={way}
            disabled={share.loading}
            onPress={() => choose(way)}
            style={styles.way}
          >
            {share.loading && way === chosen ? (
              <Spinner inline style={styles.spinner} />
            ) : (
              <Icon name={icon} size={ICON_SIZE} />
            )}
            <Text type="fs14fw600White">{way}</Text>
          </PressArea>
        ))}
      </View>
    </ModalView>
  )
}

const styles = StyleSheet.create({
  way: {flex: 1, alignItems: 'center', gap: spacings.space8},
  spinner: {height: ICON_SIZE},
})
