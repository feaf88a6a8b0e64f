import type { Translate } from '@/core/i18n/textKeys'
import { termOptions } from '../shared/terms'

export const HOLDER_TYPE = { SELF: 'SELF', DEPENDANT: 'DEPENDANT', OTHERS: 'OTHERS' }
export const HOLDER_TYPE_IN = { SELF: 'Self', DEPENDANT: 'Dependent', DRIVER: 'driver', HOLDER: 'holder' } as const
export const FAULT_KEY = { MY_FAULT: 'MY_FAULT', NOT_MY_FAULT: 'NOT_MY_FAULT' }
export const REPAIR_CATEGORY = { AGENCY: 'AGENCY', GARAGE: 'GARAGE' }
export const COUNTRY_LIST = { UAE: 'Uae', QATAR: 'Qatar', OMAN: 'Oman' }

export type ClaimOption = { value: string; label: string }

export function holderDetails(
  w: Translate<'self'>,
  kind: typeof HOLDER_TYPE_IN.DRIVER | typeof HOLDER_TYPE_IN.HOLDER,
): ClaimOption[] {
  const other = kind === HOLDER_TYPE_IN.HOLDER ? HOLDER_TYPE.DEPENDANT : HOLDER_TYPE.OTHERS
  return [HOLDER_TYPE.SELF, other].map((value) => ({ value, label: w(value.toLowerCase(), { defaultValue: '' }) }))
}

export const repairCategory = (w: Translate<'agencyRepair' | 'premiumGarage'>): ClaimOption[] => [
  { value: REPAIR_CATEGORY.AGENCY, label: w('agencyRepair') },
  { value: REPAIR_CATEGORY.GARAGE, label: w('premiumGarage') },
]

export const faultType = (w: Translate<'noFault' | 'myFault'>): ClaimOption[] => [
  { value: FAULT_KEY.NOT_MY_FAULT, label: w('noFault') },
  { value: FAULT_KEY.MY_FAULT, label: w('myFault') },
]

export const countryOfAccidentList = (): ClaimOption[] => termOptions(Object.values(COUNTRY_LIST))
