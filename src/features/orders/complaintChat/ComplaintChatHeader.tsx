import {useState} from 'react'
import {ActivityIndicator, StyleSheet} from 'react-native'

import type {Answer} from '@/core/api/envelope'
import {goBack} from '@/core/navigation/openRoute'
import {ComplaintModal} from '@/shared/complaint/ComplaintModal'
import type {ComplaintModalKind} from '@/shared/complaint/complaintModalState'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {CaseMenu} from './CaseMenu'
import {newestValue} from './rules'
import {DoComplaintClose, DoComplaintInviteAdmin} from './state'
import type {ComplaintChat} from './useComplaintChat'

type Props = {chat: ComplaintChat; name: string; isOpen: boolean}

/** The case's code, and while it is open the menu that invites an admin or closes it. */
export function ComplaintChatHeader({chat, name, isOpen}: Props) {
  const {transactionId, messages, isSeller} = chat
  const [dialog, setDialog] = useState<{kind: ComplaintModalKind; answer?: Answer}>()
  const inviting = DoComplaintInviteAdmin()
  const closing = DoComplaintClose()
  const isBusy = inviting.loading || closing.loading
  const hideDialog = () => setDialog(undefined)

  const inviteAdmin = () =>
    inviting.execute(transactionId, answer => setDialog({kind: 'PostInviteAdmin', answer}))

  function closeCase() {
    hideDialog()
    void closing.execute({id: newestValue(messages, 'id'), transactionId}, answer =>
      setDialog({kind: 'PostCloseComplaint', answer}),
    )
  }

  return (
    <View row size="plain" style={styles.row}>
      <View size="plain" alignItems="flex-start" style={styles.side}>
        <HeaderBackButton onPress={goBack} />
      </View>
      <Text center role="heading" numberOfLines={1} type="fs20fw700White" style={styles.title}>
        {`Komplain #${name}`}
      </Text>
      <View size="plain" alignItems="flex-end" style={styles.side}>
        {isOpen && isBusy && <ActivityIndicator aria-label="Memuat" color={colors.white} />}
        {isOpen && !isBusy && (
          <CaseMenu
            onCloseCase={isSeller ? undefined : () => setDialog({kind: 'CloseModeration'})}
            onInviteAdmin={inviteAdmin}
          />
        )}
      </View>
      <ComplaintModal
        visible={dialog !== undefined}
        kind={dialog?.kind}
        answer={dialog?.answer}
        toggleModal={hideDialog}
        onPositivePress={hideDialog}
        onNegativePress={dialog?.kind === 'CloseModeration' ? closeCase : hideDialog}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', height: spacings.space56, paddingHorizontal: spacings.space16},
  side: {width: spacings.space38},
  title: {flex: 1},
})
