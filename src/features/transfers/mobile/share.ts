import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate, toDate } from '@/core/utils/dates'
import { inOrder } from '@/core/utils/masks'
import { textsIn } from '@/core/i18n/texts'
import { getColonFormattedString } from '@/core/utils/texts'
import type { M2MOrder } from './state'

export const sentAt = ({ createdOn }: M2MOrder) => toDate(createdOn)

export function getM2mRequestShareMsg(order: M2MOrder) {
  const { amount, currency, validity, benName, benMobileNo, transactionId } = order
  const text = textsIn('moneyTransfer.m2m.share')
  const entries = {
    amount: getCurrencyFormattedString(amount, currency),
    expiresIn: validity ? text('hours', { count: Number(validity) }) : '',
    sentOn: getFormattedDate(sentAt(order), 'DD MMM YYYY'),
    sentAt: getFormattedDate(sentAt(order), 'hh:mm A'),
    sentTo: [benName, inOrder(benMobileNo ?? '')].filter(Boolean).join(' '),
    reference: transactionId,
  }
  const lines = Object.entries(entries).flatMap(([key, value]) =>
    value ? getColonFormattedString(text(key, { defaultValue: '' }), value) : [],
  )
  return `${text('title')} \n\n ${lines.join(' ')}`
}
