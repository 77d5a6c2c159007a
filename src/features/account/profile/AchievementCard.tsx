/*
 * Shows a card that opens a sheet with the member's level, its progress bar and some totals, all
 * from the constants below. The component holds only whether the sheet is open, and the smaller
 * components draw the parts without props. The card appears only when the `MENU_LEVELING` switch
 * is on.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useFixedSwitch} from '@/core/remoteConfig/values'
import {Pressable} from '@/ui/buttons/Pressable'
import {Progressbar} from '@/ui/feedback/Progressbar'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

// Sample values, since the server has no levels.
const LEVEL = {name: 'Level 49', earned: '73.000/', needed: '73.510 EXP', progress: 73_000 / 73_510}
/**
 * The first figure has to agree with `LEVEL`: 73.510 − 73.000 = 510. The numbers are ready-made
 * strings with dots between the thousands, so they are shown as they stand and can't be calculated
 * with.
 */
const FIGURES = [
  {label: 'Selisih XP naik level', figure: '510', unit: ' EXP'},
  {label: 'Total EXP', figure: '1.249.490', unit: ' EXP', hasHint: true},
  {label: 'Badgesmu saat ini', figure: '31', unit: ' Badges'},
]

/**
 * Shared by the card, the heading of the sheet and the label of the modal, so the three can't
 * drift apart.
 */
const TITLE = 'Pencapaian'

export function AchievementCard() {
  const [isOpen, setOpen] = useState(false)
  // Used by both the cross and the modal's own close request, such as the back key on Android.
  const close = () => setOpen(false)
  // Stands after the last hook, so the hooks run in the same order whether or not the card is
  // drawn.
  if (!useFixedSwitch('MENU_LEVELING')) return null

  return (
    <>
      <View size="normal" />
      <Pressable onPress={() => setOpen(true)} style={[styles.row, styles.card]}>
        <Title />
        <Icon name="iconArrowRightWhite" size={spacings.space16} />
      </Pressable>
      <ModalView
        header
        visible={isOpen}
        label={TITLE}
        onRequestClose={close}
        backdropStyle={styles.clear}
        containerBackgroundColor={colors.backgroundImage}
      >
        <View style={styles.sheet}>
          <View style={styles.row}>
            <Title />
            <Pressable aria-label="Tutup" hitSlop={spacings.space16} onPress={close}>
              <Icon name="iconCross" size={spacings.space16} color={colors.white} />
            </Pressable>
          </View>
          <Level />
          <Figures />
        </View>
      </ModalView>
    </>
  )
}

/**
 * Returns a fragment, so the icon and text become direct children of the row around them. There
 * they share its gap and alignment with the arrow or the cross that follows. A wrapping view would
 * need a layout of its own.
 */
const Title = () => (
  <>
    <Icon name="iconAchievement" size={spacings.space24} />
    <Text wrap type="fs16fw700White">
      {TITLE}
    </Text>
  </>
)

/**
 * The needed points are a text inside the text, so "73.000/73.510 EXP" reads as one line in two
 * colours. The bar receives the same ratio as a fraction, 73000 / 73510, or about 0.993, and takes
 * the level's name as its label.
 */
const Level = () => (
  <View gap={spacings.space8}>
    <View style={styles.row}>
      <Text wrap type="fs18fw700White">
        {LEVEL.name}
      </Text>
      <Text type="fs14fw700White">
        {LEVEL.earned}
        <Text type="fs14fw700DarkGrey">{LEVEL.needed}</Text>
      </Text>
    </View>
    <Progressbar
      label={LEVEL.name}
      progress={LEVEL.progress}
      color={colors.barPurple}
      style={styles.bar}
    />
  </View>
)

/**
 * The labels serve as keys, so no two figures may share one. `hasHint` is set on a single figure,
 * and where it is undefined no icon is drawn.
 */
const Figures = () => (
  <View style={styles.figures}>
    {FIGURES.map(({label, figure, unit, hasHint}) => (
      <View key={label} style={styles.row}>
        <Text type="fs14fw500DarkGrey">{label}</Text>
        {hasHint && <Icon name="iconAlertCircle" size={spacings.space14} />}
        <Text wrap right type="fs14fw700Primary">
          {figure}
          <Text type="fs14fw700White">{unit}</Text>
        </Text>
      </View>
    ))}
  </View>
)

/**
 * `row` is used by the card, the heading, the level and the figures, so a change to it moves them
 * all. `clear` makes the modal's backdrop transparent, which leaves the page behind the sheet
 * undimmed.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacings.space8},
  card: {padding: spacings.space12, backgroundColor: colors.backgroundProduct},
  clear: {backgroundColor: colors.transparent},
  sheet: {gap: spacings.space16, paddingTop: spacings.space16, paddingHorizontal: spacings.space6},
  bar: {height: spacings.space8},
  figures: {
    gap: spacings.space12,
    padding: spacings.space16,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundProduct,
  },
})
