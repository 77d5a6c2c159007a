/*
 * Puts a search box above the list of badges, inside the layout whose save button is disabled. The
 * rows come from a cell that the list reads for itself, so no state passes through here.
 */
import {StyleSheet} from 'react-native'

import {TextInput} from '@/ui/input/TextInput'
import {colors} from '@/ui/theme/colors'
import {fontType} from '@/ui/theme/fonts'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aEditBadgesField} from './notificationSettings'
import {ToggleList} from './ToggleList'
import {ToggleScreen} from './ToggleScreen'

/** The badges are samples, so the search field does nothing. */
export function BadgesSetting() {
  return (
    <ToggleScreen>
      <BadgesSearchBar />
      <ToggleList look="badge" table={aEditBadgesField} />
    </ToggleScreen>
  )
}

function BadgesSearchBar() {
  return (
    <View style={styles.box}>
      <TextInput
        removeBorder
        transparent
        placeholder="Cari Badge"
        placeholderTextColor={colors.white}
        inputStyle={fontType.fs18fw400DarkGrey}
      />
    </View>
  )
}

/**
 * The box draws the border in place of the input, whose own is removed, and clips its content to
 * the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    margin: spacings.space12,
    marginBottom: spacings.space4,
    borderWidth: spacings.space3,
    borderColor: colors.darkGrey,
    borderRadius: radius.round8,
    overflow: 'hidden',
  },
})
