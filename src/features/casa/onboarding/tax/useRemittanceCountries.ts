import { useDispatch } from 'react-redux'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { CountryEntry } from '@/features/applicant/countries'
import { fatcaCrsTaxInfoSelector, setInwardRemittanceData } from './state'

export const NOT_ABROAD = ['AE']

export function useRemittanceCountries() {
  const dispatch = useDispatch()
  const { remittanceCountryList: countries } = useAppSelector(fatcaCrsTaxInfoSelector).inwardRemittance
  return {
    countries,
    store: (remittanceCountryList: CountryEntry[]) => dispatch(setInwardRemittanceData({ remittanceCountryList })),
  }
}
