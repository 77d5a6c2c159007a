/*
 * Combines two sources into one panel: the complaint's record, which is fetched here, and the
 * chat's messages, which the parent passes in. The proofs come from the messages alone, and the
 * reason can too, so both can still be shown when the fetch fails. Only the section about the
 * store then turns into a retry.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useFetched} from '@/core/query/useFetched'
import {StoreRatingHeader} from '@/shared/complaint/StoreRatingHeader'
import {Spinner} from '@/ui/feedback/Spinner'
import {NextPageFailure} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ProofTile} from '../ProofTile'
import {newestValue, withProofs} from '../rules'
import {fetchComplaintDetail} from '../state'
import type {ComplaintChat} from '../useComplaintChat'
import {openProof} from '../viewer/openProof'

/** The reason of the complaint, all proofs from its chat, and the store. */
export function ComplaintDetail({chat: {transactionId, messages}}: {chat: ComplaintChat}) {
  // Nothing is requested while the transaction id is empty. The rest of the result is kept
  // together as `load`, for its status and its `reload`.
  const {data: detail, ...load} = useFetched(
    transactionId ? fetchComplaintDetail(transactionId) : undefined,
  )
  // Derived again at each render, so a proof that arrives in the chat appears here without
  // fetching the record again.
  const proofs = withProofs(messages)

  // The whole panel waits, including the proofs that are already known from the chat.
  if (load.status === 'loading') {
    return (
      <View size="normal" flex style={styles.panel}>
        <Spinner color={colors.primaryPurple} />
      </View>
    )
  }

  // The reason falls back to the messages only if the record or its reason is missing, since `??`
  // keeps an empty text. A pushed proof has no id yet, so its place in the list makes its key,
  // such as `pushed0` for the first.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.panel}
      contentContainerStyle={styles.content}
    >
      <Section title="Alasan">
        <Text type="fs14fw600DarkGrey">{detail?.reason ?? newestValue(messages, 'reason')}</Text>
      </Section>
      {proofs.length > 0 && (
        <Section title="Bukti">
          <View row wrap gap={spacings.space8}>
            {proofs.map((proof, index) => (
              <ProofTile
                key={proof.id || `pushed${index}`}
                uri={proof.resolusi_image}
                isVideo={proof.type === 'video'}
                onPress={() => openProof(transactionId, proof)}
                style={styles.thumbnail}
              />
            ))}
          </View>
        </Section>
      )}
      <Section title="Seller">
        {load.status === 'failed' ? (
          <NextPageFailure onRetry={load.reload} />
        ) : (
          <StoreRatingHeader storeName={detail?.receiver_name} rating={detail?.store_rating} />
        )}
      </Section>
    </ScrollView>
  )
}

/**
 * The heading role lets a screen reader announce the title as a heading.
 */
function Section({title, children}: {title: string; children: ReactNode}) {
  return (
    <View gap={spacings.space8}>
      <Text role="heading" type="fs16fw600White">
        {title}
      </Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {backgroundColor: colors.backgroundImage},
  content: {gap: spacings.space20, padding: spacings.space12},
  thumbnail: {width: spacings.space40, height: spacings.space40},
})
