import {useNavigation} from '@react-navigation/native'
import {Keyboard, StyleSheet} from 'react-native'

import {showSnackbar} from '@/core/snackbar'
import {linksProblem} from '@/shared/profileForm/socialLinks'
import {Button} from '@/ui/buttons/Button'
import {spacings} from '@/ui/theme/metrics'

import type {StoreForm} from './rules'
import {DoUpdateStore} from './storeProfileTasks'

/** Saves the store's info and closes the screen. It is live once there is a changed form. */
export function StoreSettingSaveButton({changedForm}: {changedForm: StoreForm | undefined}) {
  const navigation = useNavigation()
  const update = DoUpdateStore()

  async function save(form: StoreForm) {
    Keyboard.dismiss()
    const problem = linksProblem(form.social_media)
    if (problem) return showSnackbar(problem)
    if ((await update.execute(form)) && navigation.isFocused()) navigation.goBack()
  }

  return (
    <Button
      preset="button50activesuccess"
      text="Simpan"
      disabled={!changedForm}
      loading={update.loading}
      onPress={() => changedForm && void save(changedForm)}
      style={styles.save}
    />
  )
}

const styles = StyleSheet.create({
  save: {width: '95%', alignSelf: 'center', marginVertical: spacings.space12},
})
