/*
 * Holds the pieces that the two steps of a report share: the heading, the apology, the styles and
 * the bars of buttons at the bottom. They keep no state; the pages pass in the texts and handlers.
 * `reportStyles` stands last but is read when a part is drawn, by which time the module has
 * loaded.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export const Question = ({text}: {text: string}) => (
  <Text role="heading" type="fs16fw600White" paddingVertical={spacings.space16}>
    {text}
  </Text>
)

/**
 * Without `text` no words are passed on, as when the list of categories comes back empty.
 */
export const Apology = ({text}: {text?: string}) => (
  <Empty picture="pobmonSorry">
    {text ? (
      <Text center type="fs16fw600White">
        {text}
      </Text>
    ) : null}
  </Empty>
)

const BottomBar = ({children}: {children: ReactNode}) => (
  <View style={reportStyles.bar}>{children}</View>
)

/**
 * The handler is called without arguments, so it doesn't receive the press event.
 */
export const BottomButton = ({text, onPress}: {text: string; onPress: () => void}) => (
  <BottomBar>
    <Button flex preset="button48activeBig" text={text} onPress={() => onPress()} />
  </BottomBar>
)

/** `onRetry` shows the form of a failed report again, as the member left it. */
export const OutcomeButtons = ({onDone, onRetry}: {onDone: () => void; onRetry?: () => void}) => (
  <BottomBar>
    {onRetry && (
      <View flex>
        <Button preset="button48primaryBorder" text="Coba Lagi" onPress={() => onRetry()} />
      </View>
    )}
    <View flex>
      <Button preset="button48activeBig" text="Selesai" onPress={() => onDone()} />
    </View>
  </BottomBar>
)

type BottomButtonsProps = {
  loading: boolean
  onCancel: () => void
  /** Absent while there is nothing to send. */
  onSend?: () => void
}

/**
 * `onSend` is both the handler and the sign that the form is ready: without it "Kirim" is
 * disabled. During sending "Kirim" is disabled too, while "Batalkan" can still be pressed.
 */
export const BottomButtons = ({loading, onCancel, onSend}: BottomButtonsProps) => (
  <BottomBar>
    <View flex>
      <Button preset="button48primaryBorder" text="Batalkan" onPress={() => onCancel()} />
    </View>
    <View flex>
      <Button
        preset="button48activeBig"
        text="Kirim"
        disabled={!onSend || loading}
        loading={loading}
        onPress={onSend}
      />
    </View>
  </BottomBar>
)

/**
 * `flexGrow` in `page` lets short content fill the scroll view, while longer content still
 * scrolls.
 */
export const reportStyles = StyleSheet.create({
  page: {flexGrow: 1, paddingHorizontal: spacings.space16},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    minHeight: spacings.space52,
    paddingVertical: spacings.space8,
    borderBottomWidth: spacings.space1,
    borderColor: colors.backgroundImage,
  },
  bar: {flexDirection: 'row', gap: spacings.space12, padding: spacings.space16},
})
