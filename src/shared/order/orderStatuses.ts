import {translator, type Translate} from '@/core/i18n/translator'
import {images} from '@/ui/theme/images'

/** `value` 0 stands for all statuses. */
export type TransactionStatusOption = {label: string; value: number}
export type TransactionShortcut = ReturnType<typeof menusTransaction>[number]

/** The position in this list is the server's number for the status: 1 is "waiting for payment". */
const STATUS_LABELS = [
  'label.all_status',
  'label.waiting_payment',
  'label.processing',
  'label.sending',
  'label.done',
  'transaction_history.label_cancelled',
  'label.complained',
] as const

const SHORTCUTS = [
  {statusIndex: 1, logo: images.iconWalletOpenYellow},
  {statusIndex: 2, logo: images.iconProcess},
  {statusIndex: 3, logo: images.iconSendFilledBlue},
  {statusIndex: 4, logo: images.iconCartFillGreen},
  {statusIndex: 6, logo: images.iconAlertCircleRed},
] as const

/**
 * The options of the order filter. Components pass the result of `useTranslator()`, so that a
 * change of language redraws them.
 */
export const ListStatus = (translate: Translate = translator): TransactionStatusOption[] =>
  STATUS_LABELS.map((key, value) => ({label: translate(key), value}))

/**
 * The account page's shortcuts to orders of one status. Components pass the result of
 * `useTranslator()`, so that a change of language redraws them.
 */
export const menusTransaction = (translate: Translate = translator) =>
  SHORTCUTS.map(shortcut => ({...shortcut, title: translate(STATUS_LABELS[shortcut.statusIndex])}))
