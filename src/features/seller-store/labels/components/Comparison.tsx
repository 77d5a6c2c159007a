/*
 * Draws the table that sets a product without the label beside one with it. The heading row and
 * the advantage rows all go through `Columns`, which keeps the badge and the check marks in one
 * line. Badge and advantages come from `texts`, so the table holds no wording of a single label.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {LabelTexts} from '../texts'
import {SectionTitle} from './panels'

/** Compares a regular product with one that has the label Instant or Proses Kilat. */
export function Comparison({texts}: {texts: LabelTexts}) {
  // The title doubles as the key, so a label must not list the same advantage twice. Rows
  // alternate their background: index 0 and 2 get `backgroundProduct`, 1 and 3 get `textField`.
  return (
    <View gap={spacings.space12}>
      <SectionTitle text="Bandingkan Keuntungannya" />
      <Columns
        regular={<Text type="fs16fw700White">Regular</Text>}
        labelled={<Image source={images[texts.columnBadge]} style={styles.badge} />}
      />
      <View style={styles.table}>
        {texts.advantages.map((title, index) => (
          <View
            size="normal"
            key={title}
            gap={spacings.space6}
            backgroundColor={index % 2 === 0 ? colors.backgroundProduct : colors.textField}
          >
            <Text center type="fs14fw600White">
              {title}
            </Text>
            <Columns
              regular={<View style={styles.dash} />}
              labelled={
                <Icon name="iconCheckDark" size={spacings.space20} color={colors.greenCheckmark} />
              }
            />
          </View>
        ))}
      </View>
    </View>
  )
}

/**
 * Both halves take the same `flex`, so the middle stays put whatever each side holds.
 */
function Columns({regular, labelled}: {regular: ReactNode; labelled: ReactNode}) {
  return (
    <View row alignItems="center">
      <View flex alignItems="center">
        {regular}
      </View>
      <View flex alignItems="center">
        {labelled}
      </View>
    </View>
  )
}

/**
 * `overflow` clips the rows' own backgrounds, which would otherwise cover the table's rounded
 * corners.
 */
const styles = StyleSheet.create({
  badge: {width: spacings.space90, height: spacings.space20},
  table: {borderRadius: radius.round12, overflow: 'hidden'},
  dash: {width: spacings.space12, height: spacings.space1, backgroundColor: colors.white},
})
