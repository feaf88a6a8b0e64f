import { bankToday, type DateInput, getFormattedDate, readDate } from '@/core/utils/dates'
import type { CustomerDetails } from './state'

export type Contact = { addressLines: string[]; phoneNumber: string }

/** Post goes to the correspondence address. */
export function contactOf(details: CustomerDetails | null): Contact {
  const { address1, address2, address3 } = details?.address?.find(({ addressType }) => addressType === 'C') ?? {}
  return {
    addressLines: [address1, address2, address3].filter((line) => line !== undefined),
    phoneNumber: details?.mobile ?? '',
  }
}

export const getDeliveryDate = (today: DateInput = bankToday()) =>
  [3, 5].map((days) => getFormattedDate(readDate(today).add(days, 'day'))).join(' - ')
