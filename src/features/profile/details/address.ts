import { getCountryName } from '@/core/utils/countries'
import type { AddressType, CustomerProfile, ProfileChange } from './state'

type Address = { line1: string; line2: string; line3: string; line4: string }

export const addressOf = (profile: CustomerProfile, type: AddressType): Address => ({
  line1: profile[type] ?? '',
  line2: profile[`${type}Line2`] ?? '',
  line3: profile[`${type}Line3`] ?? '',
  line4: profile[`${type}Line4`] ?? '',
})

export const addressChange = (type: AddressType, { line1, line2, line3, line4 }: Address): ProfileChange => ({
  [type]: line1.trim(),
  [`${type}Line2`]: line2.trim(),
  [`${type}Line3`]: line3.trim(),
  [`${type}Line4`]: line4.trim(),
})

/** The bank stores the country as a code. Its name gets a separate line, because its text direction may differ. */
export const concatenated = ({ line1, line2, line3, line4 }: Address) =>
  [[line1, line2, line3].filter(Boolean).join(', '), getCountryName(line4) ?? line4].filter(Boolean).join('\n')
