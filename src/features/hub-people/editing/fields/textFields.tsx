/*
 * The name and biodata inputs of the profile form. Each takes its starting text from `form` and
 * hands only its own key to `change`, which merges it into the earlier edits, so typing in one
 * field leaves the other's text alone.
 */
import {StyleSheet} from 'react-native'

import {withSingleBlanks} from '@/core/format/text'
import {CleanTextField} from '@/shared/profileForm/CleanTextField'
import type {FormFieldProps} from '@/ui/form/FormField'
import {spacings} from '@/ui/theme/metrics'

import type {FormProps} from '../useProfileForm'

export const LONGEST_BIODATA = 250

type Props = FormProps & Pick<FormFieldProps, 'maxLength' | 'keyboardType'>

export function NameField({form, change, ...field}: Props) {
  return (
    <CleanTextField
      {...field}
      transparent
      isMandatory
      label="Nama"
      defaultValue={form.member_name}
      onChangeText={name => change({member_name: withSingleBlanks(name)})}
    />
  )
}

/**
 * The caller's props are spread first, so the limit of 250 wins over a `maxLength` passed in.
 * NameField sets no limit itself and keeps the caller's.
 */
export function BiodataField({form, change, ...field}: Props) {
  return (
    <CleanTextField
      {...field}
      transparent
      multiline
      label="Biodata"
      maxLength={LONGEST_BIODATA}
      returnKeyType="default"
      submitBehavior="newline"
      defaultValue={form.member_biodata}
      onChangeText={member_biodata => change({member_biodata})}
      inputStyle={styles.biodata}
    />
  )
}

const styles = StyleSheet.create({
  biodata: {minHeight: spacings.space100, textAlignVertical: 'top'},
})
