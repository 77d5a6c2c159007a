/*
 * Draws one entry of a complaint chat, either as a centred notice or as a bubble with a foot. Who
 * wrote the message is worked out once, from the message and the member's code, and then decides
 * the bubble's side and colour and what the foot shows. Text and proof are drawn independently, so
 * a bubble can hold either or both. A press on the proof opens it in the viewer.
 */
import {StyleSheet} from 'react-native'

import {toDate} from '@/core/format/dates'
import {Bubble} from '@/shared/chat/Bubble'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ComplaintMessage} from '../api'
import {checkIsAdmin, checkIsSender, statesReason} from '../rules'
import {openProof} from '../viewer/openProof'
import {ResolutionImage} from './ResolutionImage'

type Props = {item: ComplaintMessage; transactionId: string; memberCode: string | undefined}

/** A message by the buyer, the store or an admin, or a notice about the complaint. */
export function ComplaintChatItem({item, transactionId, memberCode}: Props) {
  // Notices leave here, before the author is worked out, so they get no bubble, time or tick.
  if (item.is_message === '1') return <Notice text={item.resolusi} />

  const isAdmin = checkIsAdmin(item)
  const isSender = checkIsSender(item, memberCode)
  // Used only for messages that aren't the member's own. Those pass undefined as the colour and
  // leave the choice to `Bubble`.
  const othersColor = isAdmin ? colors.statusProced : colors.backgroundImage

  return (
    <>
      <Bubble
        side={isSender ? 'own' : 'other'}
        color={isSender ? undefined : othersColor}
        style={styles.bubble}
      >
        {item.resolusi !== '' && <Text type="fs16fw400White">{item.resolusi}</Text>}
        {item.resolusi_image !== '' && (
          <ResolutionImage item={item} onPress={() => openProof(transactionId, item)} />
        )}
        <BadgeSeenTime item={item} isAdmin={isAdmin} isSender={isSender} />
      </Bubble>
      {statesReason(item) && <Notice text={UPLOAD_PROOF_NOTICE} />}
    </>
  )
}

/**
 * Shown below the bubble, outside it, and only for a message that `statesReason` accepts.
 */
const UPLOAD_PROOF_NOTICE =
  'Segera unggah bukti yang diperlukan maksimal dalam 1x24 jam. Jika tidak, maka saldo akan diteruskan ke penjual secara automatis.'

function Notice({text}: {text: string}) {
  return (
    <Text center type="fs12fw400Primary" style={styles.notice}>
      {text}
    </Text>
  )
}

type BadgeProps = {item: ComplaintMessage; isAdmin: boolean; isSender: boolean}

function BadgeSeenTime({item, isAdmin, isSender}: BadgeProps) {
  // Anything but '1' counts as unread, including the empty string that `EMPTY_COMPLAINT_MESSAGE`
  // puts in for a missing flag. The tick is about the store's reading, so it is drawn only on the
  // member's own messages.
  const tick = item.is_read_store === '1' ? 'iconSeenActive' : 'iconSeenInactive'

  return (
    <View row style={styles.foot}>
      {isAdmin && (
        <Text type="fs16fw400White" style={styles.adminBadge}>
          Nuvexa Support
        </Text>
      )}
      {isSender && <Image source={images[tick]} testID={`${tick}TI`} style={styles.tick} />}
      <Text type="fs10fw400White">{toDate(item.resolusi_created, 'hh:mm')}</Text>
    </View>
  )
}

/**
 * The foot aligns its content to the end. With an admin badge, the badge's automatic right margin
 * takes up the free space, which keeps the badge at the left and the time at the right.
 */
const styles = StyleSheet.create({
  bubble: {gap: spacings.space4},
  notice: {marginTop: spacings.space8, marginBottom: spacings.space4},
  foot: {alignItems: 'center', justifyContent: 'flex-end', gap: spacings.space4},
  adminBadge: {
    marginRight: 'auto',
    paddingHorizontal: spacings.space8,
    paddingVertical: spacings.space2,
    borderRadius: radius.round10,
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  tick: {width: spacings.space12, height: spacings.space8},
})
