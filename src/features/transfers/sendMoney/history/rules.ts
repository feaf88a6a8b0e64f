import { describeSource } from '@/core/journey/sources'
import { finderOf, withPlainAmount } from '@/core/lists/search'
import { bankDay, bankToday, getFormattedDate } from '@/core/utils/dates'
import { getValidText } from '@/features/beneficiaries/bankSearch/bankData'
import { type OrderType, STANDING_INSTRUCTION, type TrackerEntry } from '../../shared/vocabulary'
import type { Step } from '../../tracking/components/PaymentTrackerView'
import type { PaymentSchedule } from '../types'
import type { Transaction } from './types'

/** The customer's own account has the same name as everywhere in the app. */
export const payeeNameOf = ({ ownAccount, beneficiaryName }: Transaction) =>
  ownAccount ? describeSource(ownAccount).name : beneficiaryName

/** The reference shown to the customer. */
export const referenceOf = ({ trxRefNo, hostTransactionReferenceNo, transactionReferenceNo }: Transaction) =>
  trxRefNo || hostTransactionReferenceNo || transactionReferenceNo

/** A single transfer whose day has come. Only the list of processed transfers shows its outcome. */
export const isPast = ({ status, schedule }: Transaction, isStanding = Boolean(schedule?.frequency)) =>
  status === 'ENDED' && !isStanding

const REFUSED: (string | undefined)[] = ['REJECTED', 'COMPL_REJECTED']
export const isRefused = ({ status }: Transaction) => REFUSED.includes(status)

/** The initial schedule for a change: the remaining days of a standing instruction, or no day for a single transfer. */
export function scheduleToChange({ schedule, transactionDateString }: Transaction, type: OrderType): PaymentSchedule {
  if (type !== STANDING_INSTRUCTION) return { type }
  const days = [schedule?.startDate, transactionDateString].map(bankDay)
  return {
    type,
    frequency: schedule?.frequency,
    startDate: days.find((day) => day > bankToday()),
    endDate: bankDay(schedule?.endDate),
  }
}

/** Texts match partially, amounts only exactly. */
export function queryInTransactionDetails(transaction: Transaction, query: string) {
  const { transactionDateString, transactionReferenceNo, transactionCurrency, amount } = transaction
  const references = [transactionReferenceNo, referenceOf(transaction)]
  const texts = [transactionDateString, ...references, payeeNameOf(transaction), transactionCurrency]
  const isFound = finderOf(query)
  return texts.some((text) => isFound(getValidText(text))) || Number(withPlainAmount(query)) === amount
}

const stepOf = ({ status, date, time }: TrackerEntry): Step => ({
  status,
  when: [getFormattedDate(date), time].filter(Boolean).join(' | '),
})

/** The steps of a tracker, each followed by the banks in between. */
export const stepsOf = (tracker: TrackerEntry[] = []): Step[] =>
  tracker.flatMap((entry) => [
    stepOf(entry),
    ...(entry.gpiTrackingDetails ?? []).map((sub) => ({ ...stepOf(sub), from: sub.from, subStep: true })),
  ])
