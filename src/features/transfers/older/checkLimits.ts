import type { Translate } from '@/core/i18n/textKeys'

export const Limits = { daily: 'DAILY', monthly: 'MONTHLY' } as const

/** In dirhams. */
export type LimitsAnswer = {
  valid?: boolean
  limitCheckType?: string
  currentAvailableAmount?: number
  maxAmountDaily?: number
  maxAmountMonthly?: number
}

const limitsErrors = {
  warningDaily: ['limits.warningTransactionLimitTodayInfo', 'limits.warningTransactionLimitTodayDetail'],
  warningMonthly: ['limits.warningTransactionLimitMonthlyInfo', 'limits.warningTransactionLimitMonthlyDetail'],
  errorDaily: ['limits.errorTransactionLimitTodayInfo', 'limits.errorTransactionLimitTodayDetail'],
  errorMonthly: ['limits.errorTransactionLimitMonthlyInfo', 'limits.errorTransactionLimitMonthlyDetail'],
} as const
type LimitsErrorTag = keyof typeof limitsErrors

function getLimitsErrorInfo(tag: LimitsErrorTag, t: Translate) {
  const [info, detail] = limitsErrors[tag]
  return { info: t(info), detail: t(detail) }
}

/** A warning while some of the limit is left, an error once it is used up. */
export function checkLimits(limits: LimitsAnswer | null | undefined, t: Translate) {
  const { valid, limitCheckType, currentAvailableAmount = 0, maxAmountDaily = 0, maxAmountMonthly = 0 } = limits ?? {}
  if (valid) return { limitsError: null, limitExhausted: false }
  const isDaily = limitCheckType === Limits.daily
  const limitExhausted = currentAvailableAmount <= 0
  const { info, detail } = getLimitsErrorInfo(
    `${limitExhausted ? 'error' : 'warning'}${isDaily ? 'Daily' : 'Monthly'}`,
    t,
  )
  return {
    limitsError: {
      info: info.replace('-amount-', String(currentAvailableAmount)),
      detail: detail.replace('-amount-', String(isDaily ? maxAmountDaily : maxAmountMonthly)),
    },
    limitExhausted,
  }
}
