/*
 * Draws the older profile form: pictures, text fields with counters, birthday, address, website
 * and favourite games. It holds no state of its own; each field shows a value from the form and
 * passes a change with the affected keys back to the editor. The games go through a separate
 * editor, shared by the search input and the recommendations, so that both work on one selection.
 * The counters only inform and have no part in saving.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {cleanWord} from '@/core/format/text'
import {CoverPicker, PhotoPicker} from '@/shared/profileForm/picturePickers'
import {FormField} from '@/ui/form/FormField'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {FavouriteGamesInput} from '../games/FavouriteGamesInput'
import {RecommendedGames} from '../games/RecommendedGames'
import {LONGEST_USERNAME, SHORTEST_USERNAME} from '../username/rules'
import {CityDropdown, CountryDropdown, type AddressProps} from './fields/addressDropdowns'
import {SelectDateTimeline} from './fields/SelectDateTimeline'
import {BiodataField, LONGEST_BIODATA, NameField} from './fields/textFields'
import type {ProfileEditor} from './useProfileForm'

/**
 * The upper number both limits typing and is the counter's total. The lower one affects just the
 * colour of the counter.
 */
const NAME_LENGTH = {least: 3, most: 30}
/** Android offers no word suggestions on this keyboard. */
const PLAIN_KEYBOARD = 'visible-password'

const withoutBlanks = (typed: string) => typed.replace(/\s/g, '')

/** The profile form while the switch `MENU_NEW_DASHBOARD` is off. */
export function EditProfileHubForm({games, ...props}: AddressProps & Pick<ProfileEditor, 'games'>) {
  // The games editor is split off in the parameters. What remains is handed whole to the address
  // dropdowns, which need the open list and its setter besides the form.
  const {form, change} = props

  return (
    <>
      <View gap={spacings.space24}>
        <PhotoPicker
          title="Profil Gambar"
          caption="Ganti Profile"
          picture={form.member_photo}
          onPick={member_photo => change({member_photo})}
        />
        <CoverPicker
          sizeHint="1200 x 353 px size minimum"
          picture={form.member_cover}
          onPick={member_cover => change({member_cover})}
        />
      </View>
      <Counted text={form.member_name} {...NAME_LENGTH}>
        <NameField
          form={form}
          change={change}
          maxLength={NAME_LENGTH.most}
          keyboardType={PLAIN_KEYBOARD}
        />
      </Counted>
      <Counted
        text={form.member_username}
        least={SHORTEST_USERNAME}
        most={LONGEST_USERNAME}
        notice="Perubahan username berlaku hingga 14 hari kedepan"
      >
        <FormField
          transparent
          isMandatory
          label="Username"
          maxLength={LONGEST_USERNAME}
          keyboardType={PLAIN_KEYBOARD}
          clean={cleanWord}
          value={form.member_username ?? ''}
          onChangeText={member_username => change({member_username})}
        />
      </Counted>
      <Counted text={form.member_biodata} most={LONGEST_BIODATA}>
        <BiodataField form={form} change={change} keyboardType={PLAIN_KEYBOARD} />
      </Counted>
      <SelectDateTimeline form={form} change={change} />
      <CountryDropdown {...props} label="Negara" />
      <CityDropdown {...props} label="Kota" />
      <FormField
        transparent
        label="Website (Opsional)"
        keyboardType="url"
        clean={withoutBlanks}
        value={form.member_website ?? ''}
        onChangeText={member_website => change({member_website})}
      />
      <FavouriteGamesInput editor={games} />
      <RecommendedGames editor={games} />
    </>
  )
}

type CountedProps = {
  /**
   * Undefined while the form has no value for the field; it then counts as empty text.
   */
  text: string | undefined
  /**
   * Left out for optional fields, so that an empty text fits and the counter stays grey.
   */
  least?: number
  /**
   * Shown after the slash and still allowed: with a most of 30, a text of 30 characters fits.
   */
  most: number
  /**
   * Without a notice an empty text still takes the free width, which keeps the counter at the end
   * of the line.
   */
  notice?: string
  children: ReactNode
}

/** A field with a counter of its characters. A wrong length doesn't prevent saving. */
function Counted({text = '', least = 0, most, notice = '', children}: CountedProps) {
  // Both bounds are inclusive. A name of 2 characters with bounds 3 and 30 shows "2/30" in red,
  // and a third character turns it grey. The length is in UTF-16 units, so many emoji count as two
  // or more.
  const fits = text.length >= least && text.length <= most

  return (
    <View>
      {children}
      <View row style={styles.line}>
        <Text type="fs12fw600Yellow" style={styles.notice}>
          {notice}
        </Text>
        <Text type={fits ? 'fs12fw600DarkGrey' : 'fs12fw600Red'}>{`${text.length}/${most}`}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  line: {gap: spacings.space8, marginTop: spacings.space4, marginHorizontal: spacings.space4},
  notice: {flex: 1},
})
