/*
 * Offers the country and the city of the address, each in a field that opens a list inside its
 * frame. The two wrappers load the places and decide what a choice changes in the form, while one
 * shared dropdown draws the states of loading, failure, emptiness and success. The cities depend
 * on the country, so choosing a country clears the city. Which list is open comes from the owner,
 * and a single value for both means that opening one closes the other.
 */
import {StyleSheet} from 'react-native'

import {useDebouncedValue} from '@/core/hooks/useDebounce'
import {useFetched, type Fetched} from '@/core/query/useFetched'
import {TextLink} from '@/ui/buttons/TextLink'
import {Spinner} from '@/ui/feedback/Spinner'
import {Revealed} from '@/ui/form/RevealingScroll'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ChoiceList} from '../../ChoiceList'
import {fetchCities, fetchCountries} from '../profileTimelineEditState'
import type {FormProps} from '../useProfileForm'
import {ChoiceField} from './ChoiceField'

/**
 * Spares a request for each country that is passed over quickly; opening the city list ends the
 * wait early.
 */
const CITY_DELAY_MS = 1500

/** The open list: countries or cities, never both. */
export type OpenDropdown = 'Negara' | 'Kota' | undefined
export type AddressProps = FormProps & {
  /**
   * Held by the owner, so it can also close the list from outside, such as on Back.
   */
  openList: OpenDropdown
  onOpenList: (list: OpenDropdown) => void
}
type Props = AddressProps & {label?: string}

/**
 * A new country and an empty city go into one edit, so the old city is never kept beside the new
 * country. After "Jepang" and "Kyoto", choosing "Vietnam" gives a city of ''.
 */
export function CountryDropdown({form, change, ...props}: Props) {
  return (
    <PlaceDropdown
      {...props}
      name="Negara"
      value={form.member_country}
      places={useFetched(fetchCountries())}
      onChoose={member_country => change({member_country, member_city_id: ''})}
    />
  )
}

/** Loads the cities once the country has stayed the same for a moment, or when the list opens. */
export function CityDropdown({form: {member_country, member_city_id}, change, ...props}: Props) {
  // The delayed value trails behind the country, so the two differ right after a change and are
  // equal again once it has stayed the same for 1500 ms.
  const hasSettled = useDebouncedValue(member_country, CITY_DELAY_MS) === member_country
  const isWanted = hasSettled || props.openList === 'Kota'
  // Undefined means that nothing is to be fetched, either because there is no country or because
  // it is still changing.
  const cities = useFetched(member_country && isWanted ? fetchCities(member_country) : undefined)
  // Comes after the hooks on purpose: they have to run in the same order in each render, with or
  // without a country.
  if (!member_country) return null

  return (
    <PlaceDropdown
      {...props}
      name="Kota"
      value={member_city_id}
      places={cities}
      // The edit includes the country. Otherwise a profile that loads later could change the
      // country but keep this city.
      onChoose={city => change({member_country, member_city_id: city})}
    />
  )
}

/**
 * Takes away form and change, so the shared dropdown can't edit the form and reports a choice
 * through onChoose alone.
 */
type PlaceProps = Omit<Props, keyof FormProps> & {
  name: NonNullable<OpenDropdown>
  value: string | undefined
  places: Fetched<string[]>
  onChoose: (place: string) => void
}

function PlaceDropdown({name, label, value, places, openList, onOpenList, onChoose}: PlaceProps) {
  // The name doubles as the key of the open list, so it has to be one of the values of
  // OpenDropdown.
  const isOpen = openList === name

  // Closes the list before passing the choice on; the list doesn't close by itself after a press.
  function choose(place: string) {
    onOpenList(undefined)
    onChoose(place)
  }

  // Pressing the field toggles its list. While places load, a spinner replaces the arrow and an
  // open list stays blank, because missing data is not the same as an empty array. Only a loaded
  // list of length 0 shows "tidak ditemukan", and a failure shows the retry instead.
  return (
    <ChoiceField
      testID="FilterDropdownTI"
      label={label}
      name={name}
      placeholder={name}
      value={value}
      isOpen={isOpen}
      onPress={() => onOpenList(isOpen ? undefined : name)}
      icon={
        places.status === 'loading' ? (
          <Spinner inline />
        ) : (
          <View style={isOpen ? styles.up : styles.down}>
            <Icon name="iconArrowWhite" size={spacings.space14} />
          </View>
        )
      }
    >
      {isOpen && (
        <Revealed style={styles.list}>
          {places.status === 'failed' ? (
            <View style={styles.notice}>
              <TextLink text="Coba Lagi" type="fs16fw600Primary" onPress={places.reload} />
            </View>
          ) : places.data?.length === 0 ? (
            <View style={styles.notice}>
              <Text type="fs14fw600DarkGrey">{`${name} tidak ditemukan`}</Text>
            </View>
          ) : (
            <ChoiceList
              choices={places.data ?? []}
              nameOf={String}
              chosen={value}
              onChoose={choose}
            />
          )}
        </Revealed>
      )}
    </ChoiceField>
  )
}

/**
 * One arrow picture serves both states and is turned by a quarter either way. The list has a fixed
 * height, so the frame doesn't jump when a notice gives way to loaded places.
 */
const styles = StyleSheet.create({
  down: {transform: [{rotate: '-90deg'}]},
  up: {transform: [{rotate: '90deg'}]},
  list: {height: spacings.space200, borderTopWidth: spacings.space2, borderColor: colors.textField},
  notice: {flex: 1, alignItems: 'center', justifyContent: 'center'},
})
