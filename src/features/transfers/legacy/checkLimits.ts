import type { Translate } from '@/core/utils/errorTexts'

export const Limits = { daily: 'DAILY', monthly: 'MONTHLY' } as const

/** In dirhams. */
export type LimitsAnswer = {
  valid?: boolean
  limitCheckType?: string
  currentAvailableAmount?: number
  maxAmountDaily?: number
  maxAmountMonthly?: number
}

/** A warning while some of the limit is left, an error once it is used up. */
export function checkLimits(limits: LimitsAnswer | null | undefined, t: Translate) {
  const { valid, limitCheckType, currentAvailableAmount = 0, maxAmountDaily = 0, maxAmountMonthly = 0 } = limits ?? {}
  if (valid) return { limitsError: null, limitExhausted: false }
  const isDaily = limitCheckType === Limits.daily
  const limitExhausted = currentAvailableAmount <= 0
  const text = (part: string, amount: number) =>
    t(`limits.${limitExhausted ? 'error' : 'warning'}TransactionLimit${isDaily ? 'Today' : 'Monthly'}${part}`).replace(
      '-amount-',
      String(amount),
    )
  return {
    limitsError: {
      info: text('Info', currentAvailableAmount),
      detail: text('Detail', isDaily ? maxAmountDaily : maxAmountMonthly),
    },
    limitExhausted,
  }
}
