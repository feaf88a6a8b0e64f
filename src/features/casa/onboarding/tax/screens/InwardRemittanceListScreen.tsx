import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import {
  ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX,
  ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE,
  ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AddButton } from '@/features/applicant/AddedItem'
import { countriesWithout } from '@/features/applicant/countries'
import { CountryItem } from '@/features/applicant/tax/TaxResidencies'
import { useStep } from '../../useStep'
import { NOT_ABROAD, useRemittanceCountries } from '../useRemittanceCountries'

export default function InwardRemittanceListScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { countries, store } = useRemittanceCountries()
  const { logAnalyticEvents } = useStep('MoreDetails', 'InwardTransfers', { adjustEventName: 'ZInward_KYC_loaded' })

  const change = (code: string) =>
    navigation.navigate(ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY, {
      title: t('codes.casa.onboarding.inwardRemittance.selectCountry'),
      data: countriesWithout(NOT_ABROAD),
      searchRequired: true,
      alreadyselectedCountries: countries,
      onCountrySelected: (chosen) => store(countries.map((country) => (country.code === code ? chosen : country))),
    })
  const remove = (code: string) => {
    logAnalyticEvents({ gaEventName: 'CASA_MoreInfo_Transfer_RemoveCountry' })
    store(countries.filter((country) => country.code !== code))
  }
  const add = () => {
    logAnalyticEvents({ gaEventName: 'CASA_MoreInfo_Transfer_AddAnotherCountry' })
    navigation.navigate(ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE)
  }
  const done = () => {
    logAnalyticEvents({ adjustEventName: 'ZInward_KYC_completed' })
    navigation.navigate(ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX)
  }

  return (
    <Page
      title={t('codes.casa.onboarding.inwardRemittance.heading')}
      heading={t('codes.casa.onboarding.inwardRemittance.title')}
      action={{ label: t('codes.casa.onboarding.inwardRemittance.buttonLabel'), onPress: done }}
    >
      {countries.map(({ code }) => (
        <CountryItem key={code} code={code} onPress={() => change(code)} onDelete={() => remove(code)} />
      ))}
      <AddButton label={t('codes.casa.onboarding.inwardRemittance.addAnotherCountry')} onPress={add} />
    </Page>
  )
}
