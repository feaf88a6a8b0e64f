import type { Translate } from '@/core/i18n/textKeys'
import { textsIn } from '@/core/i18n/texts'
import type { Summary } from '@/core/journey/summary'
import { getFormattedDate } from '@/core/utils/dates'
import type { PocketMoney } from '../routes'
import { summaryOf } from './paying'

export function scheduleSummaryOf(t: Translate, order: PocketMoney): Summary {
  const text = textsIn('codes.oza.pim.parent.schedulePocketMoney')
  return {
    ...summaryOf(order),
    caption: text('review.caption'),
    rows: [
      { label: text('landing.frequency'), value: text(`landing.${order.frequency}`) },
      { label: text('landing.startDate'), value: getFormattedDate(order.startDate) },
      { label: text('landing.endDate'), value: getFormattedDate(order.endDate) },
    ],
  }
}
