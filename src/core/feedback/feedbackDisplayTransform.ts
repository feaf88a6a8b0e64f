import type { FeedbackSetting } from '@/core/state/commonState'
import { prefixZero } from '@/core/utils/texts'

/** The bank's service codes for the kinds of transfer after which customers are asked. */
const WITHIN_VELMORA = 'WAVA'
const LOCAL = 'LOCAL'
const INTERNATIONAL = 'INFT'
const QUICK_REMIT = 'QRT'

type Rule = { kind: 'month' | 'recurring'; every: number }

const rules: Record<string, Rule | undefined> = {
  billPayments: { kind: 'month', every: 1 },
  [WITHIN_VELMORA]: { kind: 'month', every: 10 },
  [LOCAL]: { kind: 'month', every: 10 },
  [INTERNATIONAL]: { kind: 'recurring', every: 5 },
  [QUICK_REMIT]: { kind: 'recurring', every: 5 },
}

export const isFeedbackCounted = (settingKey: string) => rules[settingKey] !== undefined

function readCount(settingValues: string | null | undefined): { month?: string; count?: number } {
  try {
    const { month, count } = JSON.parse(settingValues || '{}') ?? {}
    return { month: typeof month === 'string' ? month : undefined, count: Number.isInteger(count) ? count : undefined }
  } catch {
    return {}
  }
}

/** Counts one more payment of this kind. `display` is whether to ask the customer now, `data` the setting to store. */
export function feedbackDisplayTransform(
  { settingValues }: Partial<FeedbackSetting>,
  settingKey: string,
  now = new Date(),
) {
  const thisMonth = prefixZero(now.getMonth() + 1)
  const { month = thisMonth, count = 1 } = readCount(settingValues)
  const answer = (display: boolean, next?: number) => ({
    display,
    data: { settingKey, settingValues: JSON.stringify({ month: thisMonth, count: next }) },
  })

  const rule = rules[settingKey]
  if (!rule) return answer(false)
  const isDue = count === rule.every
  if (rule.kind === 'month') return month === thisMonth ? answer(isDue, count + 1) : answer(false, 1)
  return isDue ? answer(true, 1) : answer(false, count + 1)
}
