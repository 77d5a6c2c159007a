import {useState} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Text} from '@/ui/Text'

import {ButtonFollow} from '../ButtonFollow'
import {afMemberDashboardProfileTimeline, DoPostFollowTimeline} from '../memberProfileState'

type Props = {memberId: string; isLarge?: boolean; style?: StyleProp<ViewStyle>}

/** Hidden until the current state is known, since the server can only toggle a follow. */
export function ProfileFollowButton({memberId, ...look}: Props) {
  const profile = useCellValue(afMemberDashboardProfileTimeline(memberId))
  const follow = DoPostFollowTimeline(memberId)
  const [isAsking, setAsking] = useState(false)
  if (!profile?.member_id) return null

  async function unfollow() {
    if (follow.loading) return
    await follow.execute(memberId)
    setAsking(false)
  }

  return (
    <>
      <ButtonFollow memberId={memberId} onUnfollow={() => setAsking(true)} {...look} />
      <ModalConfirmation
        isReverse
        visible={isAsking}
        label="Berhenti mengikuti"
        onRequestClose={() => setAsking(false)}
        textDesc={
          <Text type="fs16fw700White">
            Apakah kamu yakin untuk berhenti mengikuti{' '}
            <Text type="fs16fw700Primary">{profile.member_name}</Text>?
          </Text>
        }
        negativeText="Kembali"
        negativePress={() => setAsking(false)}
        positiveText="Berhenti mengikuti"
        positiveLoading={follow.loading}
        positivePress={unfollow}
      />
    </>
  )
}
