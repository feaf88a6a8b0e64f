import type { Translate } from '@/core/utils/errorTexts'
import { termOptions } from '../common/useWords'

export const HOLDER_TYPE = { SELF: 'SELF', DEPENDANT: 'DEPENDANT', OTHERS: 'OTHERS' }
export const HOLDER_TYPE_IN = { SELF: 'Self', DEPENDANT: 'Dependent', DRIVER: 'driver', HOLDER: 'holder' } as const
export const FAULT_KEY = { MY_FAULT: 'MY_FAULT', NOT_MY_FAULT: 'NOT_MY_FAULT' }
export const REPAIR_CATEGORY = { AGENCY: 'AGENCY', GARAGE: 'GARAGE' }
export const COUNTRY_LIST = { UAE: 'Uae', QATAR: 'Qatar', OMAN: 'Oman' }

export type ClaimOption = { value: string; label: string }

export const holderDetails = (
  w: Translate,
  kind: typeof HOLDER_TYPE_IN.DRIVER | typeof HOLDER_TYPE_IN.HOLDER,
): ClaimOption[] => [
  { value: HOLDER_TYPE.SELF, label: w('self') },
  kind === HOLDER_TYPE_IN.HOLDER
    ? { value: HOLDER_TYPE.DEPENDANT, label: w('dependant') }
    : { value: HOLDER_TYPE.OTHERS, label: w('others') },
]

export const repairCategory = (w: Translate): ClaimOption[] => [
  { value: REPAIR_CATEGORY.AGENCY, label: w('agencyRepair') },
  { value: REPAIR_CATEGORY.GARAGE, label: w('premiumGarage') },
]

export const faultType = (w: Translate): ClaimOption[] => [
  { value: FAULT_KEY.NOT_MY_FAULT, label: w('noFault') },
  { value: FAULT_KEY.MY_FAULT, label: w('myFault') },
]

export const countryOfAccidentList = (): ClaimOption[] => termOptions(Object.values(COUNTRY_LIST))
