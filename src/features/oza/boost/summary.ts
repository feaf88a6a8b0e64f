import type { Translate } from '@/core/i18n/textKeys'
import { describeSource } from '@/core/journey/sources'
import type { Summary } from '@/core/journey/summary'
import { aed } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import type { DepositOrder } from './types'

export const summaryOf = (t: Translate, order: DepositOrder): Summary => ({
  amount: order.depositAmount,
  currency: 'AED',
  from: describeSource(order.source),
  to: { name: order.groupName, identifier: order.groupCode },
  rows: [
    // Both depend on the group's total.
    order.currentGroupAmount !== undefined && {
      label: t('codes.oza.boost.makeDeposit.review.rate'),
      value: t('codes.oza.boost.dashboard.deposits.interestRate', { rate: order.interestRate }),
    },
    order.currentGroupAmount !== undefined && {
      label: t('codes.oza.boost.makeDeposit.review.interest'),
      value: aed(order.interestAmount),
    },
    { label: t('codes.oza.boost.makeDeposit.review.maturity'), value: getFormattedDate(order.maturityDate) },
  ],
})
