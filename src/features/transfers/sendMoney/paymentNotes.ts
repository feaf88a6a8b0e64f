import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { keysOf } from '@/core/utils/records'

type Note = {
  /** What the customer ticks to write it. */
  offer: TextKey
  label: TextKey
  maxLength: number
}

/**
 * What customers may write to go with a transfer, by the bank's names for it and in the order of the form. A line here
 * and its texts are all that a new one needs: the form offers it, and the review, the order and the page of the transfer
 * have it.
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

/** A quick remit carries none of these: whoever chooses it gives them up, and with one of them a transfer goes by SWIFT. */
export const onlyBySwift = { ...notesOf({}), fxDeal: undefined }
export const goesBySwift = ({ fxDeal, ...transfer }: Given & { fxDeal?: { dealNumber?: string } }) =>
  Boolean(fxDeal?.dealNumber) || Object.values(notesOf(transfer)).some(Boolean)
