import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { CountryField } from '@/core/lists/CountryField'
import { countriesOf, countryList } from '@/core/lists/countries'
import { navigate } from '@/core/navigation/navigationService'
import { useKeyedState } from '@/core/state/useKeyedState'
import { useRead } from '@/core/state/useRead'
import type { CountryRules } from '../../shared/vocabulary'
import { backToList } from '../../shared/ways'
import { type AbroadKind, type BankStepParams, kinds } from '../kinds'
import { BankSearchStep } from './BankSearchStep'

export const showBank = (found: BankStepParams) => navigate(kinds[found.kind].bank, found)

/** The country has usually been chosen before. It can be changed here, and must be chosen if it is missing. */
export function SearchAbroad({ kind, given }: { kind: AbroadKind; given?: CountryRules }) {
  const { t } = useTranslation()
  const [selectedCountry, selectCountry] = useKeyedState(given)
  const countries = useRead(countryList, { type: kind })
  const countryField = (
    <CountryField
      label={t('moneyTransferBene.beneCountry')}
      state={countries}
      countries={countries.response && countriesOf(countries.response)}
      value={selectedCountry}
      onChange={selectCountry}
    />
  )
  if (!selectedCountry)
    return (
      <Page
        title={t(kinds[kind].title)}
        progress={0.1}
        onExit={backToList}
        heading={t('moneyTransferBene.whereIsAccount')}
      >
        {countryField}
      </Page>
    )
  return (
    <BankSearchStep key={selectedCountry.code} kind={kind} selectedCountry={selectedCountry} onFound={showBank}>
      {countryField}
    </BankSearchStep>
  )
}
