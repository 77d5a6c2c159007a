/*
 * Draws the fields of the filter panel other than its pickers: sort order, rating, features and
 * price. They keep no state of their own but show the draft's pending filters and send `change`
 * the part that is new. `Field` gives them a common heading, and `CheckRow` is the checkbox that
 * the rating and the features share.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {DefaultDataFilters, isSameSort} from '@/shared/listing/choices'
import {PressArea} from '@/ui/buttons/PressArea'
import {TextInput} from '@/ui/input/TextInput'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {FilterDraft} from './useFilterDraft'

type Props = {draft: FilterDraft}

/**
 * Pressing the chosen chip sets the same value again, so a sort order can be replaced here but not
 * switched off.
 */
export function SortOptions({draft: {pending, change}}: Props) {
  return (
    <Field title="Urutkan">
      <View row wrap role="radiogroup" gap={spacings.space8}>
        {DefaultDataFilters.map(({id, name, value}) => {
          // The draft holds the sort value without the id of its chip, so the chosen chip has to
          // be found by comparing values.
          const isChosen = isSameSort(value, pending.sort)
          return (
            <PressArea
              key={id}
              role="radio"
              aria-checked={isChosen}
              onPress={() => change({sort: value})}
              style={[styles.chip, isChosen && styles.chosenChip]}
            >
              <Text center type={isChosen ? 'fs14fw400White' : 'fs14fw400Black50'}>
                {name}
              </Text>
            </PressArea>
          )
        })}
      </View>
    </Field>
  )
}

/**
 * The rating is a boolean in the filters, so the row's new state goes in as it is, unlike the
 * features below.
 */
export function RatingOption({draft: {pending, change}}: Props) {
  return (
    <Field title="Rating Produk">
      <CheckRow
        text="4 ke atas"
        icon="iconFullStar"
        isChecked={pending.star}
        onToggled={star => change({star})}
      />
    </Field>
  )
}

type FeatureProps = Props & {hasInstant: boolean; hasKilat: boolean}

export function FeatureFilterOptions({draft, hasInstant, hasKilat}: FeatureProps) {
  // Without this, the heading would stand there with nothing under it.
  if (!hasInstant && !hasKilat) return null

  // These two filters are the strings "1" and "0", so they are translated in both directions:
  // ticking "Instant" sends `{instant: '1'}` and unticking it sends `{instant: '0'}`. A value
  // other than "1" shows as unticked.
  const option = (name: 'instant' | 'kilat', text: string) => (
    <CheckRow
      text={text}
      isChecked={draft.pending[name] === '1'}
      onToggled={isOn => draft.change({[name]: isOn ? '1' : '0'})}
    />
  )

  return (
    <Field title="Feature">
      {hasInstant && option('instant', 'Instant')}
      {hasKilat && option('kilat', 'Proses Kilat')}
    </Field>
  )
}

export function PriceFields({draft: {pending, change}}: Props) {
  // `change` merges only the top level of the filters, so a bound has to send the whole price
  // along, or the other bound would be lost. The text is stored as typed: "50.000" entered as the
  // maximum gives `{min: '', max: '50.000'}`.
  const bound = (name: 'min' | 'max', placeholder: string) => (
    <View flex>
      <TextInput
        inputMode="numeric"
        placeholder={placeholder}
        value={pending.price[name]}
        onChangeText={text => change({price: {...pending.price, [name]: text}})}
        style={styles.input}
      />
    </View>
  )

  return (
    <Field title="Harga">
      <View row gap={spacings.space8}>
        {bound('min', 'Min.')}
        {bound('max', 'Maks.')}
      </View>
    </Field>
  )
}

function Field({title, children}: {title: string; children: ReactNode}) {
  return (
    <View gap={spacings.space6}>
      <Text type="fs16fw700White">{title}</Text>
      {children}
    </View>
  )
}

type CheckRowProps = {
  text: string
  icon?: ImageKey
  isChecked: boolean
  /**
   * Receives the state that the press asks for, not the one shown.
   */
  onToggled: (isChecked: boolean) => void
}

/**
 * The tick moves only when the owner passes a new `isChecked`. A press that the owner ignores
 * changes nothing on screen.
 */
function CheckRow({text, icon, isChecked, onToggled}: CheckRowProps) {
  return (
    <PressArea
      role="checkbox"
      aria-checked={isChecked}
      onPress={() => onToggled(!isChecked)}
      style={styles.checkRow}
    >
      <Icon
        name={isChecked ? 'iconCheckboxChecked' : 'iconCheckboxUnchecked'}
        size={spacings.space20}
      />
      {icon && <Icon name={icon} size={spacings.space16} />}
      <Text type="fs14fw600White">{text}</Text>
    </PressArea>
  )
}

/**
 * A basis of 40% puts two chips on a line, as a third would need 120%. `flexGrow` then widens them
 * to fill the line, and a chip left alone on the last line takes all of it.
 */
const styles = StyleSheet.create({
  chip: {
    flexBasis: '40%',
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: spacings.space36,
    borderWidth: 1,
    borderColor: colors.darkGrey,
    borderRadius: radius.round8,
  },
  chosenChip: {borderColor: colors.primaryPurple, backgroundColor: colors.primaryPurple},
  checkRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    minHeight: spacings.space32,
  },
  input: {height: spacings.space40},
})
