/*
 * Lists the working days as accordions, with a choice of three modes inside each. A `DayRow` keeps
 * its choice in local state, independent of the other days, and nothing is passed up to the
 * parent. Choices therefore last only as long as the tab's content is mounted:
 * `MarketplaceSetting` removes it when the info tab opens, and the days start unchosen on return.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {FormColumn} from '@/ui/form/FormColumn'
import {TextInput} from '@/ui/input/TextInput'
import {Accordion} from '@/ui/layout/Accordion'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * A day's text is its React key, the accordion's id and the visible title at once, so the entries
 * must differ from one another.
 */
const DAYS = ['Senin', 'Selasa', 'Rabu', 'Kamis', 'Jumat', 'Sabtu']
/**
 * Has its own constant because `DayRow` compares the choice with it to decide whether the time
 * fields appear.
 */
const OWN_HOURS = 'Atur Jam Operasional'
/**
 * The order here is the order on screen. The texts are also the values kept as the choice, so two
 * equal texts would both look selected.
 */
const MODES = ['Buka 24 Jam', 'Toko Libur', OWN_HOURS]

/** The tab "Jam Operasional". Nothing is saved: the server has no field for opening hours. */
export function OperationalHours() {
  return (
    <FormColumn>
      <View row style={styles.banner}>
        <Icon name="iconClock" size={spacings.space18} color={colors.white} />
        <Text wrap type="fs14fw700White">
          Zona waktu yang digunakan adalah WIB
        </Text>
      </View>
      <Text role="heading" type="fs16fw700White">
        Hari Operasional
      </Text>
      {DAYS.map(day => (
        <DayRow key={day} day={day} />
      ))}
    </FormColumn>
  )
}

function DayRow({day}: {day: string}) {
  // Undefined until the first press, so no radio button starts as selected. The state sits outside
  // the accordion, so collapsing a day doesn't lose its choice. A press can replace a choice but
  // not clear it.
  const [chosen, choose] = useState<string>()

  return (
    <View style={styles.day}>
      <Accordion id={day} title={day} right={drawArrow}>
        <View role="radiogroup" aria-label={day} style={styles.choices}>
          {MODES.map(mode => (
            <PressArea
              key={mode}
              role="radio"
              aria-checked={mode === chosen}
              onPress={() => choose(mode)}
              style={styles.choice}
            >
              <Text wrap type="fs16fw500White">
                {mode}
              </Text>
              <Icon
                name={mode === chosen ? 'iconRadioOn' : 'iconRadioOff'}
                size={spacings.space20}
              />
            </PressArea>
          ))}
        </View>
        {chosen === OWN_HOURS && (
          <View row gap={spacings.space12} style={styles.choices}>
            <TimeField label="Jam Buka" />
            <TimeField label="Jam Tutup" />
          </View>
        )}
      </Accordion>
    </View>
  )
}

/**
 * Defined outside `DayRow`, so the accordion gets the same function on every render. The down
 * arrow turns by 180 degrees to point up while the day is expanded; otherwise the style is
 * `false`, which React Native ignores.
 */
const drawArrow = ({isExpanded}: {isExpanded: boolean}) => (
  <View style={isExpanded && styles.turned}>
    <Icon name="iconArrowDown" size={spacings.space16} color={colors.white} />
  </View>
)

function TimeField({label}: {label: string}) {
  return (
    <View flex gap={spacings.space4} marginBottom={spacings.space8}>
      <Text type="fs14fw600DarkGrey">{label}</Text>
      <TextInput disabled aria-label={label} value="--.--" />
    </View>
  )
}

/**
 * `choice` has a minimum height so that a short label still leaves a row tall enough to press, and
 * a wrapped one can grow.
 */
const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    gap: spacings.space8,
    padding: spacings.space12,
    borderRadius: radius.round7,
    backgroundColor: colors.statusWaiting,
  },
  day: {borderWidth: spacings.space2, borderRadius: radius.round7, borderColor: colors.textField},
  turned: {transform: [{rotate: '180deg'}]},
  choices: {paddingHorizontal: spacings.space16, paddingBottom: spacings.space8},
  choice: {flexDirection: 'row', alignItems: 'center', minHeight: spacings.space44},
})
