import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Loaded, Page } from '@/core/components'
import { chevronForward, ChoiceField } from '@/core/components/forms/ChoiceField'
import { CountryMark } from '@/core/lists/CountryCard'
import {
  ROUTE_ADD_BENEFICIARY_COUNTRY_SELECTION,
  type ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getCountryName } from '@/core/utils/countries'
import { getCountryRules } from '@/features/beneficiaries/bankSearch/state'
import { QRCountry } from '@/features/beneficiaries/shared/vocabulary'
import { BeneBankDetailsView } from '../components/BeneBankDetailsView'

/** The first step: the country of the account. */
export default function AddBeneficiary({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING>) {
  const { t } = useTranslation()
  const { beneficiary = {} } = route.params
  const [code, setCode] = useState<string>(beneficiary.bankCountryISO ?? QRCountry.AE)
  const country = useRead(getCountryRules, code)
  return (
    <Page title={t(beneficiary.id ? 'sendMoney.editBeneficiary' : 'sendMoney.addBeneficiary.title')} progress={1 / 3}>
      <ChoiceField
        label={t('sendMoney.addBeneficiary.bankCountry')}
        value={getCountryName(code) ?? code}
        left={<CountryMark code={code} size={30} />}
        right={chevronForward}
        onPress={() => navigation.push(ROUTE_ADD_BENEFICIARY_COUNTRY_SELECTION, { callBack: setCode })}
      />
      <Loaded state={country}>
        {(rules) => <BeneBankDetailsView key={code} country={rules} beneficiary={beneficiary} />}
      </Loaded>
    </Page>
  )
}
