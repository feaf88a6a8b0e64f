import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate, toDate } from '@/core/utils/dates'
import type { TextsOf, Translate } from '@/core/i18n/textKeys'
import { getColonFormattedString } from '@/core/utils/texts'
import type { M2MOrder } from './state'

export const sentAt = ({ createdOn }: M2MOrder) => toDate(createdOn)

export function getM2mRequestShareMsg(order: M2MOrder, t: Translate) {
  const { amount, currency, validity, benName, benMobileNo, transactionId } = order
  const text: TextsOf<'moneyTransfer.m2m.share'> = (key: string, values?: Record<string, unknown>) =>
    t(`moneyTransfer.m2m.share.${key}`, values)
  const entries = {
    amount: getCurrencyFormattedString(amount, currency),
    expiresIn: validity ? text('hours', { count: Number(validity) }) : '',
    sentOn: getFormattedDate(sentAt(order), 'DD MMM YYYY'),
    sentAt: getFormattedDate(sentAt(order), 'hh:mm A'),
    sentTo: [benName, benMobileNo].filter(Boolean).join(' '),
    reference: transactionId,
  }
  const lines = Object.entries(entries).flatMap(([key, value]) =>
    value ? getColonFormattedString(text(key, { defaultValue: '' }), value) : [],
  )
  return `${text('title')} \n\n ${lines.join(' ')}`
}
