/*
 * Draws one badge as a card, with its look decided by the tier and its lower half by the task.
 * Tier 0 greys out the category, the description and the reward. A badge without a task ends after
 * its description; one with a task adds progress, the reward and a single button.
 */
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Progressbar} from '@/ui/feedback/Progressbar'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {REWARD, TOP_TIER, type Badge} from './samples'

export function BadgeCard({badge}: {badge: Badge}) {
  const {tier, name, category, description, task, price} = badge
  // Being locked affects only colours. A locked badge with a price still gets its price button.
  const isLocked = tier === 0

  // `price` is looked at only inside the `task` block, so a badge needs a task for its price to
  // appear. A missing or empty price gives the disabled claim button, whatever the progress is.
  return (
    <View style={styles.card}>
      <View row alignItems="center" gap={spacings.space12}>
        <Icon name="iconBadgePobbo" size={spacings.space30} />
        <View flex alignItems="flex-start" gap={spacings.space4}>
          <Text type="fs16fw700White">
            <Tier tier={tier} /> {name}
          </Text>
          <View
            backgroundColor={isLocked ? colors.backgroundCard : category.color}
            style={styles.pill}
          >
            <Text type={isLocked ? 'fs12fw600DarkGrey' : 'fs12fw600White'}>{category.name}</Text>
          </View>
        </View>
      </View>
      <Text type={isLocked ? 'fs14fw500DarkGrey' : 'fs14fw500White'}>{description}</Text>
      {task && (
        <>
          <TaskProgress {...task} />
          <View>
            <Text type={isLocked ? 'fs14fw700DarkGrey' : 'fs14fw700Primary'}>{REWARD.text}</Text>
            <Text type={isLocked ? 'fs12fw500DarkGrey' : 'fs12fw500White'}>{REWARD.bonus}</Text>
          </View>
          {price ? <PriceButton price={price} /> : <Button disabled text="Klaim" />}
        </>
      )}
    </View>
  )
}

function Tier({tier}: {tier: number}) {
  // The top tier is one text in a single colour, "TIER 10/10"; lower tiers are split below to
  // colour the two halves differently.
  if (tier === TOP_TIER)
    return <Text type="fs16fw700TextWarning">{`TIER ${tier}/${TOP_TIER}`}</Text>
  // Tier 9 gives "TIER 9" in the primary colour followed by a grey "/10"; at tier 0 the first half
  // is red. Both halves are `Text` elements because they sit inside the heading's `Text`, on the
  // same line as the name.
  return (
    <>
      <Text type={tier === 0 ? 'fs16fw700Red' : 'fs16fw700Primary'}>{`TIER ${tier}`}</Text>
      <Text type="fs16fw700DarkGrey">{`/${TOP_TIER}`}</Text>
    </>
  )
}

/**
 * The bar gets a fraction: 32 of 60 is about 0.53. `target` must not be 0, or the division gives
 * no usable number.
 */
const TaskProgress = ({caption, done, target, color}: NonNullable<Badge['task']>) => (
  <View gap={spacings.space6}>
    <Progressbar label={caption} progress={done / target} color={color} />
    <Text type="fs12fw500DarkGrey">
      {caption}
      <Text type="fs12fw700White">{` ${done} dari ${target}`}</Text>
    </Text>
  </View>
)

/**
 * The price is displayed exactly as the string it is given, without number formatting.
 */
const PriceButton = ({price}: {price: string}) => (
  <Button
    preset="button50yellow"
    text={price}
    leftIcon={<Icon name="iconNuCoinBlink" size={spacings.space20} />}
    textCointainerStyles={styles.price}
  />
)

const styles = StyleSheet.create({
  card: {
    gap: spacings.space12,
    padding: spacings.space15,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundCardLight,
  },
  pill: {
    paddingVertical: spacings.space2,
    paddingHorizontal: spacings.space10,
    borderRadius: radius.round20,
  },
  price: {gap: spacings.space8},
})
