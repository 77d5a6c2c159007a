import {useEffect, useState} from 'react'
import {StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import type {ScreenProps} from '@/core/navigation/routes'
import {runTask} from '@/core/tasks/runTask'
import {Screen} from '@/ui/layout/Screen'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {followUnansweredComplaintTask} from '../complaint/addComplaintState'
import {ComplaintStatus} from '../complaint/api'
import {ComplaintChatHeader} from './ComplaintChatHeader'
import {ComplaintChatList} from './messages/ComplaintChatList'
import {ComplaintChatStatusHeader} from './panel/ComplaintChatStatusHeader'
import {ComplaintDetail} from './panel/ComplaintDetail'
import {ComplaintChatComposer} from './reply/ComplaintChatComposer'
import {useComplaintChat} from './useComplaintChat'

/** Where the buyer, the store and, once invited, an admin settle one complaint. */
export function ComplaintChatScreen(screen: ScreenProps<'ComplaintChat'>) {
  // Without the `key`, an unsent reply would stay when a link opens another item's complaint.
  return <CaseChat key={screen.route.params.transaction_id} {...screen} />
}

function CaseChat({route: {params}, navigation}: ScreenProps<'ComplaintChat'>) {
  // A link may lack the complaint's `name`. The header then says only "Komplain".
  const {transaction_id: transactionId, name = '', code, isSeller} = params
  const chat = useComplaintChat({transactionId, name}, isSeller)
  const isOpen = code === ComplaintStatus.open && !chat.isClosed
  // Only the route's parameters survive a reload in the browser, so `code` has to say that the
  // complaint is closed.
  useEffect(() => {
    if (chat.isClosed) navigation.setParams({code: ComplaintStatus.finished})
  }, [chat.isClosed, navigation])

  useMountEffect(() => {
    if (isOpen) void runTask(followUnansweredComplaintTask, transactionId)
  })

  const [showDetail, setShowDetail] = useState(false)

  function toggleDetail() {
    if (showDetail) chat.reload()
    setShowDetail(!showDetail)
  }

  return (
    <Screen>
      <ComplaintChatHeader chat={chat} name={name} isOpen={isOpen} />
      <View flex style={styles.card}>
        <ComplaintChatStatusHeader
          isOpen={isOpen}
          showDetail={showDetail}
          toggleDetail={toggleDetail}
        />
        {showDetail ? <ComplaintDetail chat={chat} /> : <ComplaintChatList chat={chat} />}
        <ComplaintChatComposer chat={chat} isOpen={isOpen} isHidden={showDetail} />
      </View>
    </Screen>
  )
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: spacings.space8,
    marginBottom: spacings.space8,
    borderRadius: radius.round10,
    overflow: 'hidden',
    backgroundColor: colors.backgroundProduct,
  },
})
