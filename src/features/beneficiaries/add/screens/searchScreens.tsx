import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { CountryField } from '@/core/lists/CountryField'
import { countriesOf, countryList } from '@/core/lists/countries'
import { navigate } from '@/core/navigation/navigationService'
import type { ROUTE_INTERNATIONAL_BENE, ROUTE_QR_BENE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useFollowing } from '@/core/state/useFollowing'
import { useRead } from '@/core/state/useRead'
import { useUaeRules } from '../../bankSearch/useUaeRules'
import { type CountryRules, TransferType } from '../../vocabulary'
import { backToList } from '../../ways'
import { BankSearchStep } from '../components/BankSearchStep'
import { type AbroadKind, type BankStepParams, kinds } from '../kinds'

const showBank = (found: BankStepParams) => navigate(kinds[found.kind].bank, found)

export const AddNonAEDBeneficiary = () => (
  <BankSearchStep kind={TransferType.NON_AED_LOCAL} selectedCountry={useUaeRules()} onFound={showBank} />
)

/** The country has mostly been chosen on the way here; it can be changed, and is asked for when it has not. */
function SearchAbroad({ kind, given }: { kind: AbroadKind; given?: CountryRules }) {
  const { t } = useTranslation()
  const [selectedCountry, selectCountry] = useFollowing(given)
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

export const AddInternationalBeneficiary = ({ route }: ScreenProps<typeof ROUTE_INTERNATIONAL_BENE>) => (
  <SearchAbroad kind={TransferType.INTERNATIONAL} given={route.params?.selectedCountry} />
)

export const AddQuickRemitanceBeneficiary = ({ route }: ScreenProps<typeof ROUTE_QR_BENE>) => (
  <SearchAbroad kind={TransferType.QUICK_REMIT} given={route.params?.selectedCountry} />
)
