import { bankToday } from '@/core/utils/dates'
import { PAY_LATER } from '../shared/vocabulary'
import type { PaymentSchedule } from './types'

/** Whether all days of a schedule are chosen and its first one is still in the future. */
export const hasDays = (
  { type, transferDate = '', startDate = '', endDate = '' }: PaymentSchedule,
  today = bankToday(),
) => (type === PAY_LATER ? transferDate > today : startDate > today && endDate > startDate)
