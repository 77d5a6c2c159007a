/*
 * Draws two header icons and the sheets they open, one with the store's name and slogan, one with
 * actions. A single state value names the open sheet, so the two can't be open together, and
 * undefined means that both are closed. The member id from a shared cell decides whether a chat is
 * offered.
 */
import {useState} from 'react'
import {ActivityIndicator, ScrollView, StyleSheet} from 'react-native'

import {aProfileData} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {Pressable} from '@/ui/buttons/Pressable'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {chatWithStore} from '../chatWithStore'
import {useShareLink} from '../useShareLink'
import {storeLink} from './rules'
import type {StoreProfile} from './storeProfileApi'

/**
 * `sheet` serves as the state's value, the list key and the icon's accessible label. `as const`
 * keeps the exact texts as types, so comparing `openSheet` with a misspelt name doesn't compile.
 */
const ICONS = [
  {sheet: 'Informasi Toko', icon: 'iconInfo'},
  {sheet: 'Menu Lainnya', icon: 'iconThreeDots'},
] as const

/** The two icons at the end of the store page's header, and the sheets that they open. */
export function StoreHeaderMenu({store}: {store: StoreProfile}) {
  const [openSheet, setOpenSheet] = useState<(typeof ICONS)[number]['sheet']>()
  // Undefined while the cell holds no profile. That differs from a store's id, so the chat entry
  // is offered then too.
  const memberId = useCellValue(aProfileData)?.member_id
  const {isSharing, shareLink} = useShareLink()
  const close = () => setOpenSheet(undefined)

  // Closes the sheet first, so that it doesn't stay open behind the chat.
  function openChat() {
    close()
    chatWithStore(store.member_id)
  }

  // The negative margin equals the icons' side padding, so the last icon lines up with the edge
  // while its press area stays wide. Sharing doesn't close the sheet, which leaves room to show
  // that it is busy.
  return (
    <View row marginRight={-spacings.space10}>
      {ICONS.map(({sheet, icon}) => (
        <Pressable
          key={sheet}
          aria-label={sheet}
          onPress={() => setOpenSheet(sheet)}
          style={styles.icon}
        >
          <Icon name={icon} size={spacings.space20} color={colors.white} />
        </Pressable>
      ))}

      <ModalView
        separator
        headerText="Informasi Toko"
        visible={openSheet === 'Informasi Toko'}
        onRequestClose={close}
      >
        <ScrollView contentContainerStyle={styles.information}>
          <Text type="fs18fw700White">{store.store_name}</Text>
          <Text type="fs16fw500DarkGrey">{store.store_slogan}</Text>
        </ScrollView>
      </ModalView>

      <ModalView
        separator
        headerText="Menu Lainnya"
        visible={openSheet === 'Menu Lainnya'}
        onRequestClose={close}
      >
        {memberId !== store.member_id && (
          <Entry icon="iconChatWhite" text="Kirim pesan ke toko" onPress={openChat} />
        )}
        <Entry
          icon="iconShareWhite"
          text="Share"
          isBusy={isSharing}
          onPress={() => void shareLink({title: store.store_name, link: storeLink(store)})}
        />
      </ModalView>
    </View>
  )
}

type EntryProps = {icon: ImageKey; text: string; isBusy?: boolean; onPress: () => void}

/**
 * A busy entry is disabled, so a second press can't start the same work again. Without `isBusy`,
 * as for the chat, the entry stays enabled and draws no spinner.
 */
function Entry({icon, text, isBusy, onPress}: EntryProps) {
  return (
    <Pressable disabled={isBusy} onPress={onPress} style={styles.entry}>
      <Icon name={icon} size={spacings.space20} />
      <Text wrap type="fs16fw600White">
        {text}
      </Text>
      {isBusy && <ActivityIndicator color={colors.white} />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  icon: {paddingHorizontal: spacings.space10, paddingVertical: spacings.space14},
  information: {
    gap: spacings.space4,
    paddingHorizontal: spacings.space6,
    paddingTop: spacings.space16,
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    minHeight: spacings.space48,
    paddingHorizontal: spacings.space6,
  },
})
