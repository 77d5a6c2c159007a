/*
 * Builds the profile tab from a biodata section and up to three community sections. Only the
 * biodata depends on the member: its record is loaded by id, and a failed load replaces that
 * section alone. Teams, groups and fanpages come from fixed sample lists, each behind its own
 * switch, so they look the same on every profile.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {withWebScheme} from '@/core/format/url'
import {pushRoute} from '@/core/navigation/openRoute'
import {openURL} from '@/core/openURL'
import {useFixedSwitch} from '@/core/remoteConfig/values'
import {useMemberRecord} from '@/shared/hub/useMemberRecord'
import {Pressable} from '@/ui/buttons/Pressable'
import {SidewaysRow} from '@/ui/carousel/SidewaysRow'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {TeamCard} from './communities/cards'
import {Fanpages, Groups} from './communities/lists'
import {fanpageManagedDummy, groupManagedDummy, teamJoinedDummy} from './communities/samples'
import {COLUMN_GAP, Section, SectionPage} from './layout'

/**
 * Caps the groups and fanpages shown here; "see all" opens the full screen. A shorter list is
 * shown whole, since `slice` stops at its end.
 */
const PREVIEW_COUNT = 2

/** What the member says of themselves, and their teams, groups and fanpages. */
export function HubProfileTab({profileId}: {profileId: string}) {
  const hasTeams = useFixedSwitch('MENU_TEAM')
  const hasGroups = useFixedSwitch('MENU_GROUP')
  const hasFanpages = useFixedSwitch('MENU_FANPAGE')

  // The index is enough as a key for the teams, since their list is constant and never reordered.
  return (
    <SectionPage>
      <Biodata memberId={profileId} />
      {hasTeams && (
        <Section title="Tergabung di Tim">
          <SidewaysRow contentContainerStyle={styles.teams}>
            {teamJoinedDummy.map((team, index) => (
              <TeamCard key={index} item={team} />
            ))}
          </SidewaysRow>
        </Section>
      )}
      {hasGroups && (
        <Section title="Grup" onSeeAll={() => pushRoute('AllGroups')}>
          <Groups items={groupManagedDummy.slice(0, PREVIEW_COUNT)} />
        </Section>
      )}
      {hasFanpages && (
        <Section title="Fanpage" onSeeAll={() => pushRoute('AllFanpages')}>
          <Fanpages items={fanpageManagedDummy.slice(0, PREVIEW_COUNT)} />
        </Section>
      )}
    </SectionPage>
  )
}

function Biodata({memberId}: {memberId: string}) {
  // The hook must stay above the early return below, because React needs the same hooks to run on
  // every render.
  const {member, status, reload} = useMemberRecord(memberId)
  const website = member?.member_website
  if (status === 'failed') return <LoadFailure onRetry={reload} />

  // Until there is a record, the labels already show with empty values and the website as "-". The
  // biodata text uses a ternary with null: with `&&`, an empty string would end up outside a
  // `Text`, which React Native rejects. The website is displayed as stored; `withWebScheme` is
  // applied only to the address that is opened.
  return (
    <Section title="Biodata">
      {member?.member_biodata ? <Text type="fs14fw500White">{member.member_biodata}</Text> : null}
      <Fact label="Bergabung">
        <Text type="fs14fw600White">{member?.member_created}</Text>
      </Fact>
      <Fact label="Kota Asal">
        <Text type="fs14fw600White">{member?.member_city_id}</Text>
      </Fact>
      <Fact label="Website">
        {website ? (
          <Pressable role="link" onPress={() => openURL(withWebScheme(website, 'http'))}>
            <Text type="fs14fw600Primary">{website}</Text>
          </Pressable>
        ) : (
          <Text type="fs14fw600Primary">-</Text>
        )}
      </Fact>
    </Section>
  )
}

/**
 * The label has a fixed width and the value takes the rest of the row, so the values of all facts
 * line up in one column.
 */
const Fact = ({label, children}: {label: string; children: ReactNode}) => (
  <View row>
    <Text type="fs14fw500DarkGrey" style={styles.label}>
      {label}
    </Text>
    <View flex>{children}</View>
  </View>
)

const styles = StyleSheet.create({teams: {gap: COLUMN_GAP}, label: {width: spacings.space80}})
