import {useEffect, useState} from 'react'
import {StyleSheet} from 'react-native'

import type {RouteParams, ScreenProps} from '@/core/navigation/routes'
import {resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ComplaintStatus} from '../complaint/api'
import {ComplaintChatHeader} from './ComplaintChatHeader'
import {ComplaintChatList} from './messages/ComplaintChatList'
import {ComplaintChatStatusHeader} from './panel/ComplaintChatStatusHeader'
import {ComplaintDetail} from './panel/ComplaintDetail'
import {ComplaintChatComposer} from './reply/ComplaintChatComposer'
import {afCaseEnd} from './state'
import {useComplaintChat} from './useComplaintChat'

/** Where the buyer, the store and, once invited, an admin settle one complaint. */
export function ComplaintChatScreen({route: {params}, navigation}: ScreenProps<'ComplaintChat'>) {
  const {code, transaction_id} = params
  const {isClosed} = useCellValue(afCaseEnd(transaction_id))

  // The route keeps it, since a browser's reload starts from there, and a later case from its own route.
  useEffect(() => {
    if (!isClosed) return
    if (code === ComplaintStatus.open) navigation.setParams({code: ComplaintStatus.finished})
    else resetCell(afCaseEnd(transaction_id))
  }, [isClosed, code, transaction_id, navigation])

  // A link can hand the open screen another case, which must not inherit the reply or the proof.
  return (
    <CaseChat
      key={transaction_id}
      {...params}
      isOpen={code === ComplaintStatus.open && !isClosed}
    />
  )
}

type Props = RouteParams['ComplaintChat'] & {isOpen: boolean}

function CaseChat({transaction_id, name, isSeller, isOpen}: Props) {
  const chat = useComplaintChat(transaction_id, isSeller)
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
