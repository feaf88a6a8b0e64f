import type { UnknownAction } from 'redux'
import { defineAction } from '@/core/state/requestState'
import type { RootState } from '@/core/app/rootReducer'
import type { CountryEntry } from '@/features/applicant/countries'
import { type Fatca, fatcaOf } from '@/features/applicant/tax/tax'

export type TaxEntry = { country: CountryEntry; taxNumber: string; noTaxReason: string }

const initial = {
  fatca: fatcaOf(),
  inwardRemittance: { remittanceCountryList: [] as CountryEntry[] },
  taxResident: {
    placeOfBirth: '',
    countryOfBirth: '',
    taxPayerOtherThanUsAndUae: false,
    countriesWithTaxNumber: [] as TaxEntry[],
  },
}
export type FatcaTaxInfo = typeof initial

export const setAllFatcaData = defineAction<Fatca>('SET_FATCA_DATA')
export const setTaxResidentData = defineAction<FatcaTaxInfo['taxResident']>('SET_TAX_RESIDENT')
export const setInwardRemittanceData = defineAction<FatcaTaxInfo['inwardRemittance']>('SET_INWARD_REMITTANCE')
export const clearFatcaTaxInfo = defineAction('CLEAR_FATCA_TAX_INFO')
export const clearTaxInfo = defineAction('CLEAR_TAX_INFO')
export const clearInwardRemitance = defineAction('CLEAR_INWARD_REMITANCE')

export function fatcaTaxInfo(state = initial, action: UnknownAction): FatcaTaxInfo {
  if (setAllFatcaData.match(action)) return { ...state, fatca: action.payload }
  if (setTaxResidentData.match(action)) return { ...state, taxResident: action.payload }
  if (setInwardRemittanceData.match(action)) return { ...state, inwardRemittance: action.payload }
  if (clearTaxInfo.match(action)) return { ...state, taxResident: initial.taxResident }
  if (clearInwardRemitance.match(action)) return { ...state, inwardRemittance: initial.inwardRemittance }
  return clearFatcaTaxInfo.match(action) ? initial : state
}

export const fatcaCrsTaxInfoSelector = (state: RootState): FatcaTaxInfo => state.casa.onboarding.fatcaTaxInfo
