import type { TrackerEntry } from '../../../src/features/transfers/shared/vocabulary'
import { dayOf } from '../../bank/limits'
import type { Order } from './book'

/** The progress of a transfer, derived from its kind and age. */

const MINUTE = 60_000
const HOUR = 60 * MINUTE

export const timeOf = (moment: number) => new Date(moment + 4 * HOUR).toISOString().slice(11, 16)

/** The time until the money reaches the beneficiary. */
const TAKES = { WYVA: 0, WAVA: 0, LOCAL: 0, QRT: 0, INFT: 26 * HOUR }

/**
 * The time at which the beneficiary has the money. Undefined for a transfer that is declined, in review or scheduled.
 */
export function arrivalOf({ at, kind, status }: Order) {
  if (status === 'HANDEDOFF') return at + 2 * HOUR
  return status === 'COMPLETED' ? at + TAKES[kind] : undefined
}

/** The completed steps of a transfer, in order. */
export function trackerOf(order: Order, now: number): TrackerEntry[] {
  const { at, kind, status, schedule, beneficiary } = order
  const step = (code: string, moment = at, more?: Partial<TrackerEntry>): TrackerEntry[] =>
    moment <= now ? [{ status: code, date: dayOf(moment), time: timeOf(moment), ...more }] : []
  if (schedule) return []
  if (status === 'REJECTED') return [...step('RECEIVED'), ...step('REJECTED')]
  const taken = [...step('RECEIVED'), ...step('DEBITED')]
  if (status === 'REVIEW') return [...taken, ...step('REVIEW')]

  const from = beneficiary?.bankName
  const onTheWay = [
    ...step('FORWARDED', at + 3 * HOUR, { from: 'Meridian Clearing Bank' }),
    ...step('ARRIVED', at + 22 * HOUR, { from }),
  ]
  const isInside = kind === 'WYVA' || kind === 'WAVA'
  return [
    ...taken,
    ...(isInside ? [] : step('SENT', at, kind === 'INFT' ? { gpiTrackingDetails: onTheWay } : undefined)),
    ...step('CREDITED', arrivalOf(order) ?? Infinity, { from }),
  ]
}
