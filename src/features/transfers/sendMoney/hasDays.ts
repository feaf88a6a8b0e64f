import { bankToday } from '@/core/utils/dates'
import { PAY_LATER } from '../shared/vocabulary'
import type { PaymentSchedule } from './types'

/** Whether the chosen days are in the future, which may no longer be true some time after they were chosen. */
export const hasDays = (
  { type, transferDate = '', startDate = '', endDate = '' }: PaymentSchedule,
  today = bankToday(),
) => (type === PAY_LATER ? transferDate > today : startDate > today && endDate > startDate)
