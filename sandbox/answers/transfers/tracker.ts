import type { TrackerEntry } from '../../../src/features/transfers/shared/vocabulary'
import { dayOf } from '../../bank/limits'
import type { Order } from './book'

/** Where a transfer is: it follows from its kind and from how long ago it was given. */

const MINUTE = 60_000
const HOUR = 60 * MINUTE

export const timeOf = (moment: number) => new Date(moment + 4 * HOUR).toISOString().slice(11, 16)

/** How long the money takes to reach the beneficiary. */
const TAKES = { WYVA: 0, WAVA: 0, LOCAL: 0, QRT: 0, INFT: 26 * HOUR }

/** When the beneficiary has the money; never, while it is declined, in review or only planned. */
export function arrivalOf({ at, kind, status }: Order) {
  if (status === 'HANDEDOFF') return at + 2 * HOUR
  return status === 'COMPLETED' ? at + TAKES[kind] : undefined
}

/** The steps that a transfer has made by now, the first one first. */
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
