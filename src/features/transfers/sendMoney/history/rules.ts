import { describeSource } from '@/core/journey/sources'
import { searchItems } from '@/core/lists/search'
import { bankDay, bankToday, getFormattedDate } from '@/core/utils/dates'
import { type OrderType, STANDING_INSTRUCTION, type TrackerEntry } from '../../shared/vocabulary'
import type { Step } from '../../tracking/components/PaymentTrackerView'
import { typedNumber } from '../../tracking/lists'
import { getValidText } from '../beneficiary/detailRows'
import type { PaymentSchedule } from '../types'
import type { Transaction } from './types'

/** The customer's own account is called as it is everywhere else. */
export const payeeNameOf = ({ ownAccount, beneficiaryName }: Transaction) =>
  ownAccount ? describeSource(ownAccount).name : beneficiaryName

/** The reference that the customer sees. */
export const referenceOf = ({ trxRefNo, hostTransactionReferenceNo, transactionReferenceNo }: Transaction) =>
  trxRefNo || hostTransactionReferenceNo || transactionReferenceNo

/** The day of a single transfer has come; only the list of those that were sent tells how it went. */
export const isPast = ({ status, schedule }: Transaction, isStanding = Boolean(schedule?.frequency)) =>
  status === 'ENDED' && !isStanding

const REFUSED: (string | undefined)[] = ['REJECTED', 'COMPL_REJECTED']
export const isRefused = ({ status }: Transaction) => REFUSED.includes(status)

/** From what a change starts: a standing instruction as it still has to run, a single transfer without a day. */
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

/** Texts are found by any part, an amount only as a whole. */
export function queryInTransactionDetails(transaction: Transaction, query: string) {
  const { transactionDateString, transactionReferenceNo, transactionCurrency, amount } = transaction
  const references = [transactionReferenceNo, referenceOf(transaction)]
  const texts = [transactionDateString, ...references, payeeNameOf(transaction), transactionCurrency]
  return searchItems(texts, query, (text) => [getValidText(text)]).length > 0 || Number(typedNumber(query)) === amount
}

const stepOf = ({ status, date, time }: TrackerEntry): Step => ({ status, when: `${getFormattedDate(date)} | ${time}` })

/** Each entry of a tracker, followed by the banks on its way. */
export const stepsOf = (tracker: TrackerEntry[] = []): Step[] =>
  tracker.flatMap((entry) => [
    stepOf(entry),
    ...(entry.gpiTrackingDetails ?? []).map((sub) => ({ ...stepOf(sub), from: sub.from, subStep: true })),
  ])
