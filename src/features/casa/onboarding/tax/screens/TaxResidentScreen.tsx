import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import {
  ROUTE_CASA_ONBOARDING_TAX_RESIDENT,
  ROUTE_CASA_ONBOARDING_TAX_RESIDENT_LIST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { countryEntry } from '@/features/applicant/countries'
import { TaxResidencyForm } from '@/features/applicant/tax/TaxResidencyForm'
import type { TaxResidency } from '@/features/applicant/tax/tax'
import { useStep } from '../../useStep'
import { useResidencies } from '../useResidencies'

const TAX_NUMBER_LENGTH = 10

export default function TaxResidentScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_ONBOARDING_TAX_RESIDENT>) {
  const { country: given, ...number } = route.params.initTaxResidentInfo ?? {}
  const { t } = useTranslation()
  const { entries, countries, store } = useResidencies()
  const { logAnalyticEvents } = useStep('MoreDetails', 'TaxResidentDetails', { adjustEventName: 'ZTax_KYC_loaded' })

  const add = ({ code, taxNumber, noTaxReason }: TaxResidency) => {
    logAnalyticEvents({ adjustEventName: 'ZTax_KYC_completed' })
    store([
      ...entries.filter(({ country }) => country.code !== code),
      { country: countryEntry(code), taxNumber, noTaxReason },
    ])
    navigation.replace(ROUTE_CASA_ONBOARDING_TAX_RESIDENT_LIST)
  }

  return (
    <Page title={t('codes.casa.onboarding.taxResident.heading')} heading={t('codes.casa.onboarding.taxResident.title')}>
      <TaxResidencyForm
        initial={given && { code: given.code, ...number }}
        maxLength={TAX_NUMBER_LENGTH}
        taken={countries.map(({ code }) => code)}
        onCountryChosen={() => logAnalyticEvents({ gaEventName: 'CASA_MoreInfo_TaxResident_CountryChosen' })}
        onSave={add}
      />
    </Page>
  )
}
