import { isRightToLeft } from '@/core/i18n/texts'
import { bankToday, type DateInput, getFormattedDate, readDate } from '@/core/utils/dates'
import type { CustomerDetails } from './state'

export type Contact = { addressLines: string[]; phoneNumber: string }

/** Post is sent to the correspondence address. */
export function contactOf(details: CustomerDetails | null): Contact {
  const { address1, address2, address3 } = details?.address?.find(({ addressType }) => addressType === 'C') ?? {}
  return {
    addressLines: [address1, address2, address3].filter((line) => line !== undefined),
    phoneNumber: details?.mobile ?? '',
  }
}

/** The range of days in which post arrives. The direction marks keep the first day on the right in Arabic. */
export function getDeliveryDate(today: DateInput = bankToday()) {
  const days = [3, 5].map((later) => getFormattedDate(readDate(today).add(later, 'day'))).join(' - ')
  return isRightToLeft() ? `\u2067${days}\u2069` : days
}
