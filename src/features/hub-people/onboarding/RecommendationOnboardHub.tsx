/*
 * Shows a few recommended members and up to two buttons, both of which call `onDone`. The skip
 * button works at any time, while the other needs the viewer to follow at least one member. That
 * count comes from the viewer's profile and not from the rows, so somebody who already follows a
 * member can go on at once.
 */
import {StyleSheet} from 'react-native'

import {sMemberId} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {afMemberDashboardProfileTimeline} from '@/shared/hub/memberProfileState'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {ListView, UNPAGED} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {PeopleShimmer} from '../PersonRow'
import {FollowRecommendationRow} from '../recommendations/FollowRecommendationRow'
import {useRecommendations} from '../recommendations/useRecommendations'

const SHOWN_COUNT = 5

/** The second step of the hub's onboarding: a few members to follow. It can be skipped. */
export function RecommendationOnboardHub({onDone}: {onDone: () => void}) {
  const {list, refresh} = useRecommendations()
  // The inner call gives the viewer's id, and the outer one reads the profile cell for that id.
  const viewer = useCellValue(afMemberDashboardProfileTimeline(useCellValue(sMemberId)))
  // A missing profile or count becomes NaN, and `NaN >= 1` is false, so the button stays disabled
  // until a count is known. A count of `'2'` becomes 2 and enables it.
  const followsSomebody = Number(viewer?.member_following) >= 1

  // `UNPAGED` and the shortened rows are spread after `list`, so they win over its own fields.
  // Without any rows there is nobody to follow here, and only the skip button remains.
  return (
    <>
      <View gap={spacings.space4} style={styles.heading}>
        <Text role="heading" type="fs20fw700White">
          Rekomendasi Teman
        </Text>
        <Text type="fs14fw500DarkGrey">
          Mulai berteman, berkenalan, dan saling berinteraksi dalam Rovado Zuv
        </Text>
      </View>
      <ListView
        list={{...list, ...UNPAGED, rows: list.rows.slice(0, SHOWN_COUNT)}}
        renderItem={item => <FollowRecommendationRow isOnboard item={item} />}
        loading={<PeopleShimmer />}
        empty={
          <Empty
            picture="pobmonOops"
            title="Ups, belum ada rekomendasi"
            text="Kamu bisa lewati dulu ya"
          />
        }
        onRefresh={refresh}
      />
      <View style={styles.buttons}>
        <Button
          preset="button50whiteBorder"
          text="Lewati"
          textType="fs18fw700White"
          onPress={onDone}
          style={styles.button}
        />
        {list.rows.length > 0 && (
          <Button
            text="Lanjut"
            disabled={!followsSomebody}
            onPress={onDone}
            style={styles.button}
          />
        )}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  heading: {paddingHorizontal: spacings.space16, paddingVertical: spacings.space4},
  buttons: {flexDirection: 'row', gap: spacings.space12, padding: spacings.space16},
  button: {flex: 1},
})
