import { useDispatch } from 'react-redux'
import { useAppSelector } from '@/core/state/useAppSelector'
import { fatcaCrsTaxInfoSelector, setTaxResidentData, type TaxEntry } from './state'
import { getOnlyCountriesFromTaxInfo } from './taxDetails'

export function useResidencies() {
  const dispatch = useDispatch()
  const { taxResident } = useAppSelector(fatcaCrsTaxInfoSelector)
  return {
    entries: taxResident.countriesWithTaxNumber,
    countries: getOnlyCountriesFromTaxInfo(taxResident),
    store: (entries: TaxEntry[]) =>
      dispatch(
        setTaxResidentData({
          ...taxResident,
          taxPayerOtherThanUsAndUae: entries.length > 0,
          countriesWithTaxNumber: entries,
        }),
      ),
  }
}
