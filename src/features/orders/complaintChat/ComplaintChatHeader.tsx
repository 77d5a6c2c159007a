/*
 * Draws the title row of a complaint's chat and runs the two requests of its menu. An invitation
 * goes out at once, while a close first asks through the `CloseModeration` dialog, and the same
 * modal shows the answers of both. While either request runs, a spinner takes the menu's place, so
 * no second one can start from here. A close that succeeds is reported to `chat`, from which the
 * screen derives `isOpen`.
 */
import {ActivityIndicator, StyleSheet} from 'react-native'

import {goBack} from '@/core/navigation/openRoute'
import {ComplaintModal} from '@/shared/complaint/ComplaintModal'
import {useComplaintDialog} from '@/shared/complaint/useComplaintDialog'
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

/**
 * Shows the complaint's code. Until the complaint is closed, a menu offers to invite an admin or to
 * close the complaint.
 */
export function ComplaintChatHeader({chat, name, isOpen}: Props) {
  const {transactionId, messages, isSeller} = chat
  const dialog = useComplaintDialog()
  const inviting = DoComplaintInviteAdmin()
  const closing = DoComplaintClose()
  const isBusy = inviting.loading || closing.loading

  const inviteAdmin = () =>
    inviting.execute(transactionId, answer => dialog.show('PostInviteAdmin', answer))

  // Runs from the modal's negative button, which confirms in the `CloseModeration` question. The
  // positive button only hides the dialog.
  async function closeCase() {
    dialog.hide()
    // The id is looked up on confirmation, so messages that loaded while the question was open
    // count too.
    const id = newestValue(messages, 'id')
    const isClosed = await closing.execute({id, transactionId, name}, answer =>
      dialog.show('PostCloseComplaint', answer),
    )
    // Without a truthy result the chat is left as it was, and the menu comes back for another try
    // once `loading` ends.
    if (isClosed) chat.noteClosed()
  }

  return (
    <View row style={styles.row}>
      <View alignItems="flex-start" style={styles.side}>
        <HeaderBackButton onPress={goBack} />
      </View>
      <Text center role="heading" numberOfLines={1} type="fs20fw700White" style={styles.title}>
        {name ? `Komplain #${name}` : 'Komplain'}
      </Text>
      <View alignItems="flex-end" style={styles.side}>
        {isOpen && isBusy && <ActivityIndicator aria-label="Memuat" color={colors.white} />}
        {isOpen && !isBusy && (
          <CaseMenu
            onCloseCase={isSeller ? undefined : () => dialog.show('CloseModeration')}
            onInviteAdmin={inviteAdmin}
          />
        )}
      </View>
      <ComplaintModal
        {...dialog.modal}
        onPositivePress={dialog.hide}
        onNegativePress={
          dialog.modal.kind === 'CloseModeration' ? () => void closeCase() : dialog.hide
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', height: spacings.space56, paddingHorizontal: spacings.space16},
  side: {width: spacings.space38},
  title: {flex: 1},
})
