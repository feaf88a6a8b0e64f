import { bankToday } from '@/core/utils/dates'
import { PAY_LATER } from '../shared/vocabulary'
import type { PaymentSchedule } from './types'

/** The first day may have come since it was chosen. */
export const hasDays = (
  { type, transferDate = '', startDate = '', endDate = '' }: PaymentSchedule,
  today = bankToday(),
) => (type === PAY_LATER ? transferDate > today : startDate > today && endDate > startDate)
