/*
 * Draws the rows of the NFT activity list, one component for offers and one for listings. Both
 * take the same props, so the list can swap one for the other, and both fill a shared frame with
 * lines of label and value. The figures are fixed samples, and only the status and the background
 * vary from row to row.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {/** The row's status. */ item: string; light: boolean}

export function ItemOffer({item, light}: Props) {
  return (
    <ActivityRow light={light}>
      <Fact isBold label="Price" value="20.000 NXA" />
      <Fact label="Floor Difference" value="900.00% above" />
      <Fact label="Offering By" value="Sold" />
      <Fact label="Expiration" value="3 Mar 2022 12:03" />
      <View row justifyContent="flex-end">
        <OfferActions item={item} />
      </View>
    </ActivityRow>
  )
}

/**
 * A listing has no button. Its status shows only in the link icon, which follows the date when the
 * status is "Listed". For another status the child is `false`, which React draws as nothing.
 */
export function ItemListing({item, light}: Props) {
  return (
    <ActivityRow light={light}>
      <Fact label="Supply" value="Sold" />
      <Fact isBold label="Price" value="20.000 NXA" />
      <Fact label="USD" value="$15.025" />
      <Fact label="Floor Difference" value="900.00% above" />
      <Fact label="Date" value="3 Mar 2022 12:03">
        {item === 'Listed' && <Icon name="iconHyperlink" size={spacings.space12} />}
      </Fact>
    </ActivityRow>
  )
}

/**
 * Keyed by the offer's status. `as const` keeps the presets and icon names as literal types, where
 * plain `string` would be too wide for props that accept only known names.
 */
const ACTIONS = {
  Sent: {text: 'Cancel Offer', preset: 'button35activewarn', icon: 'iconCross'},
  Received: {text: 'Accept Offer', preset: 'button35activesuccess', icon: 'iconCheck'},
} as const

function OfferActions({item}: Pick<Props, 'item'>) {
  // Narrows the plain string to the two keys of `ACTIONS`, without which the lookup below wouldn't
  // type-check. Another status gets no button.
  if (item !== 'Sent' && item !== 'Received') return null

  // The icon name is taken out because the button wants a finished element for it. The text and
  // preset that remain are spread as props.
  const {icon, ...button} = ACTIONS[item]
  return (
    <Button
      {...button}
      textCointainerStyles={styles.action}
      leftIcon={<Icon name={icon} size={spacings.space8} color={colors.white} />}
    />
  )
}

/**
 * The separator stands outside the padded block, so it runs the full width and isn't tinted.
 * `light` adds its background over the base style, and the list sets it on rows 0, 2 and so on.
 */
function ActivityRow({light, children}: {light: boolean; children: ReactNode}) {
  return (
    <>
      <View style={[styles.block, light && styles.light]}>
        <View row alignItems="center" gap={spacings.space10}>
          <View style={styles.logo} />
          <Text type="fs14fw500White">Tim Rimba</Text>
        </View>
        {children}
      </View>
      <View separatorlightGrey />
    </>
  )
}

/**
 * `isBold` affects the value, not the label, and `children` follow the value on the same line.
 */
type FactProps = {label: string; value: string; isBold?: boolean; children?: ReactNode}

function Fact({label, value, isBold, children}: FactProps) {
  return (
    <View row alignItems="center" gap={spacings.space6}>
      <Text wrap type="fs12fw500DarkGrey">
        {label}
      </Text>
      <Text type={isBold ? 'fs12fw700White' : 'fs12fw500White'}>{value}</Text>
      {children}
    </View>
  )
}

/**
 * The logo's radius is half its side, which makes the empty square a circle.
 */
const styles = StyleSheet.create({
  block: {gap: spacings.space8, padding: spacings.space15},
  action: {gap: spacings.space6},
  light: {backgroundColor: colors.backgroundImage},
  logo: {
    width: spacings.space30,
    height: spacings.space30,
    borderRadius: radius.round15,
    backgroundColor: colors.black,
  },
})
