import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { keysOf } from '@/core/utils/records'

type Note = {
  /** The label of the checkbox that shows the field. */
  offer: TextKey
  label: TextKey
  maxLength: number
}

/**
 * The notes that can be added to a transfer, by the bank's names and in the form's order. To add one, add an entry here
 * and its texts: the form, the review, the order and the transfer's details use this table.
 */
export const paymentNotes = {
  paymentNote: {
    offer: 'sendMoney.haveNoteToBene',
    label: 'sendMoney.moneyTransferDashboard.paymentNote',
    maxLength: 65,
  },
} satisfies Record<string, Note>

export type NoteName = keyof typeof paymentNotes
export type PaymentNotes = Record<NoteName, string>
type Given = Partial<PaymentNotes>

export const noteNames = keysOf(paymentNotes)

export const notesOf = (transfer: Given) =>
  Object.fromEntries(noteNames.map((name) => [name, transfer[name]?.trim() ?? ''])) as PaymentNotes

export const noteRows = (transfer: Given, t: Translate) =>
  noteNames.map((name) => ({ label: t(paymentNotes[name].label), value: notesOf(transfer)[name] }))

/**
 * A quick remit supports none of these. Choosing it clears them, and entering one of them switches the transfer to
 * SWIFT.
 */
export const onlyBySwift = { ...notesOf({}), fxDeal: undefined }
export const goesBySwift = ({ fxDeal, ...transfer }: Given & { fxDeal?: { dealNumber?: string } }) =>
  Boolean(fxDeal?.dealNumber) || Object.values(notesOf(transfer)).some(Boolean)
