/*
 * Shows the member's store settings under one or two tabs, or a placeholder while the profile has
 * no store id. `StoreSettings` holds the form, its edits, the save task, the payout account and
 * the URL check, and hands them down as props. Typing in the info tab travels up through `change`,
 * and the save button, which is drawn under both tabs, sends the resulting `edits`.
 */
import {aProfileData} from '@/core/member/cells'
import {popToMainTabs} from '@/core/navigation/openRoute'
import {useFetched} from '@/core/query/useFetched'
import {useSwitch} from '@/core/remoteConfig/values'
import {cell} from '@/core/state/cells'
import {useCell, useCellValue} from '@/core/state/useCell'
import {NoStorePlaceholder} from '@/shared/store/NoStorePlaceholder'
import {Screen} from '@/ui/layout/Screen'
import {TopTabs} from '@/ui/tabs/TopTabs'

import {fetchRekening} from '../account/sellerStoreApi'
import {OperationalHours} from './hours/OperationalHours'
import {StoreInfoForm} from './info/StoreInfoForm'
import {useSlugCheck} from './info/useSlugCheck'
import {MissingStore} from './MissingStore'
import {DoUpdateStore} from './storeProfileTasks'
import {StoreSettingSaveButton} from './StoreSettingSaveButton'
import {useStoreForm} from './useStoreForm'

/**
 * These texts serve as tab ids, as labels and as the remembered choice, so a comparison must use
 * the constants.
 */
const INFO = 'Info Toko'
const HOURS = 'Jam Operasional'

/** The tab chosen last; the screen opens on it again. */
const aMarketplaceSettingNavigator = cell('marketplaceSettingNavigator', INFO)

/** The settings of the member's own store. */
export function MarketplaceSetting() {
  const profile = useCellValue(aProfileData)

  return (
    <Screen edges={['bottom']}>
      {profile?.store_id ? <StoreSettings /> : <NoStorePlaceholder onPressOpen={popToMainTabs} />}
    </Screen>
  )
}

/** Keeps the edits of the info tab while the other tab is open. */
function StoreSettings() {
  const {form, edits, change, load} = useStoreForm()
  const update = DoUpdateStore()
  const payout = useFetched(fetchRekening())
  // Called here because `StoreInfoForm` unmounts when the other tab opens. A hook inside it would
  // start again with `isAvailable` true and forget that a typed URL was refused.
  const slugCheck = useSlugCheck()
  const [chosenTab, chooseTab] = useCell(aMarketplaceSettingNavigator)
  const tabs = useSwitch('SETTING_OPERATIONAL') ? [INFO, HOURS] : [INFO]
  // The remembered tab may be missing from `tabs`. With HOURS chosen and the switch off, `tabs` is
  // [INFO], so INFO opens instead of a screen without content.
  const tab = tabs.includes(chosenTab) ? chosenTab : INFO

  return (
    <>
      <TopTabs
        look="settings"
        tabs={tabs.map(name => ({id: name, name}))}
        selectedId={tab}
        onPress={chooseTab}
      />
      {tab === HOURS && <OperationalHours />}
      {tab === INFO &&
        (form ? (
          <StoreInfoForm
            form={form}
            onChange={change}
            isSaving={update.loading}
            payout={payout.data}
            slugCheck={slugCheck}
          />
        ) : (
          <MissingStore load={load} />
        ))}
      <StoreSettingSaveButton form={form} edits={edits} update={update} />
    </>
  )
}
