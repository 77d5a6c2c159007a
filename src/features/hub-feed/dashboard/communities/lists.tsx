/*
 * Lays out fanpages and groups as two-column grids of cards. `AllFanpages` and `AllGroups` are
 * whole pages that put the joined and the managed sample lists under separate headings, while
 * `Fanpages` and `Groups` draw any list they are given.
 */
import {Section, SectionPage, TwoColumns} from '../layout'
import {FanpageCard, GroupCard} from './cards'
import {
  fanpageLikedDummy,
  fanpageManagedDummy,
  groupJoinedDummy,
  groupManagedDummy,
  type Fanpage,
  type Group,
} from './samples'

export const AllFanpages = () => (
  <SectionPage>
    <Section title="Fanpage yang saya sukai">
      <Fanpages items={fanpageLikedDummy} />
    </Section>
    <Section title="Fanpage yang saya kelola">
      <Fanpages items={fanpageManagedDummy} />
    </Section>
  </SectionPage>
)

export const AllGroups = () => (
  <SectionPage>
    <Section title="Grup yang saya ikuti">
      <Groups items={groupJoinedDummy} />
    </Section>
    <Section title="Grup yang saya kelola">
      <Groups items={groupManagedDummy} />
    </Section>
  </SectionPage>
)

/**
 * The index is the key because the samples have no id and share their names. That works only while
 * a list is neither reordered nor filtered.
 */
export const Fanpages = ({items}: {items: Fanpage[]}) => (
  <TwoColumns>
    {items.map((item, index) => (
      <FanpageCard key={index} item={item} />
    ))}
  </TwoColumns>
)

export const Groups = ({items}: {items: Group[]}) => (
  <TwoColumns>
    {items.map((item, index) => (
      <GroupCard key={index} item={item} />
    ))}
  </TwoColumns>
)
