/*
 * Draws the fanpage, group and team cards of the dashboard. The exported cards hold no state: they
 * turn one sample item into a picture address, a button and some children, and pass these to the
 * shared `Card`. `Card` fixes the frame, with the picture on top, the facts below it and the
 * button last. `Name` and `Fact` keep their text to one line, so that a long value can't break the
 * narrow column.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {MemberAvatar} from '@/shared/hub/memberParts'
import {Button} from '@/ui/buttons/Button'
import type {ButtonPreset} from '@/ui/buttons/buttonPresets'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {COLUMN_WIDTH} from '../layout'
import {DEFAULT_BANNER, type Fanpage, type Group, type Team} from './samples'

/**
 * Spread onto `Button` as it is, so the keys must stay names of that component's props.
 */
type CardButton = {text: string; preset: ButtonPreset}

/**
 * For members who don't manage the item. `is_admin` replaces it with 'Kelola', whose preset
 * differs between fanpages and groups.
 */
const VISIT: CardButton = {text: 'Kunjungi', preset: 'button48activesuccess'}

/**
 * The negative margin lifts the avatar over the lower edge of the picture. The card body's padding
 * takes part of it back, so the overlap is `space40` less `space12`. Empty counts show as '0'.
 * Rating and category share one `Fact`, so '4.5' and 'Esport' read "4.5 | Esport" and are cut
 * together if too long.
 */
export function FanpageCard({item}: {item: Fanpage}) {
  return (
    <Card
      picture={item.banner}
      button={item.is_admin ? {text: 'Kelola', preset: 'button48lightBlue'} : VISIT}
    >
      <View alignSelf="flex-start" marginTop={-spacings.space40}>
        <MemberAvatar photo={item.avatar} height={spacings.space60} />
      </View>
      <Name text={item.name} />
      <View row gap={spacings.space16}>
        <Fact icon="iconBlogPost">{item.posts || '0'}</Fact>
        <Fact icon="iconLikeTimeline">{item.likes || '0'}</Fact>
      </View>
      <Fact icon="iconFullStar">
        {item.rating || '0'}
        <Text type="fs14fw500DarkGrey">{` | ${item.category}`}</Text>
      </Fact>
    </Card>
  )
}

/**
 * The mute icon marks a group whose notifications are off, and the lock a private one: 'Mabar
 * Malam' gets both, 'Regu Senja' neither. An empty member count shows as '1', not '0' as on a
 * fanpage.
 */
export function GroupCard({item}: {item: Group}) {
  return (
    <Card
      picture={item.image}
      button={item.is_admin ? {text: 'Kelola', preset: 'button48active'} : VISIT}
    >
      <View style={styles.line}>
        <Name text={item.name} />
        {!item.notification_on && <Icon name="iconMuteSolid" size={spacings.space18} />}
      </View>
      <View justifyContent="space-between" style={styles.line}>
        <Fact icon="iconPeople">{item.total_member || '1'}</Fact>
        {item.private && <Icon name="iconLockPurple" size={spacings.space14} />}
      </View>
      <Text type="fs12fw500DarkGrey" numberOfLines={2}>
        {item.description}
      </Text>
    </Card>
  )
}

/**
 * An empty banner falls back to the default one. The limit of 10 is part of the text and not of
 * the data, so a `total_member` of '5' reads "5/10".
 */
export function TeamCard({item}: {item: Team}) {
  return (
    <Card
      picture={item.banner || DEFAULT_BANNER}
      button={{text: 'Lihat Tim', preset: 'button48active'}}
    >
      <Name text={item.name} />
      <Fact icon="iconPersonFillPurple" iconSize={spacings.space12}>
        {item.total_member}
        <Text type="fs14fw400White">/10</Text>
      </Fact>
      <Fact icon="iconPersonFillPurple" iconSize={spacings.space12}>
        {item.category}
      </Fact>
    </Card>
  )
}

type CardProps = {picture: string; button: CardButton; children: ReactNode}

/**
 * The body and the facts both grow, so when a taller neighbour in the row stretches this card, the
 * spare height goes above the button and the buttons of a row stay level.
 */
const Card = ({picture, button, children}: CardProps) => (
  <View style={styles.card}>
    <Image source={{uri: picture}} resizeMode="cover" style={styles.picture} />
    <View style={styles.body}>
      <View style={styles.facts}>{children}</View>
      <Button {...button} />
    </View>
  </View>
)

/**
 * `yielding` lets the name shrink. Without it, a long name would push the mute icon of a group out
 * of the card.
 */
const Name = ({text}: {text: string}) => (
  <Text type="fs18fw700White" numberOfLines={1} style={styles.yielding}>
    {text}
  </Text>
)

type FactProps = {icon: ImageKey; iconSize?: number; children: ReactNode}

/**
 * The children are drawn inside a `Text`, so they must be strings or nested `Text`, which then run
 * on in the same line.
 */
const Fact = ({icon, iconSize = spacings.space14, children}: FactProps) => (
  <View style={styles.line}>
    <Icon name={icon} size={iconSize} />
    <Text type="fs14fw700White" numberOfLines={1} style={styles.yielding}>
      {children}
    </Text>
  </View>
)

/**
 * `overflow` clips the square picture to the rounded corners of the card. The picture has a
 * background colour of its own, which fills its place until the image has loaded.
 */
const styles = StyleSheet.create({
  card: {
    width: COLUMN_WIDTH,
    overflow: 'hidden',
    borderRadius: radius.round15,
    backgroundColor: colors.backgroundProduct,
  },
  picture: {width: '100%', height: spacings.space160, backgroundColor: colors.backgroundImage},
  body: {flexGrow: 1, gap: spacings.space12, padding: spacings.space12},
  facts: {flexGrow: 1, gap: spacings.space4},
  line: {flexDirection: 'row', alignItems: 'center', gap: spacings.space6},
  yielding: {flexShrink: 1},
})
