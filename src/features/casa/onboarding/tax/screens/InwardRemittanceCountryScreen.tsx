import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import {
  ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE,
  ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE_LIST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { countryEntry } from '@/features/applicant/countries'
import { CountryCodeField } from '@/features/applicant/fields'
import { useStep } from '../../useStep'
import { NOT_ABROAD, useRemittanceCountries } from '../useRemittanceCountries'

export default function InwardRemittanceCountryScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE>) {
  const { t } = useTranslation()
  const { countries, store } = useRemittanceCountries()
  const { logAnalyticEvents } = useStep('MoreDetails', 'InwardTransfers', {
    gaEventName: 'CASA_MoreInfo_Transfer_PageLoaded',
  })
  const [code, setCode] = useState(route.params.initCountry?.code ?? '')

  const choose = (chosen: string) => {
    setCode(chosen)
    logAnalyticEvents({ gaEventName: 'CASA_MoreInfo_Transfer_CountrySelected' })
  }
  const add = () => {
    store([...countries.filter((country) => country.code !== code), countryEntry(code)])
    navigation.replace(ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE_LIST)
  }

  return (
    <Page
      title={t('codes.casa.onboarding.inwardRemittance.heading')}
      heading={t('codes.casa.onboarding.inwardRemittance.title')}
      action={{ label: t('codes.casa.onboarding.inwardRemittance.buttonLabel'), onPress: add, disabled: !code }}
    >
      <CountryCodeField
        label={t('codes.casa.onboarding.inwardRemittance.selectCountry')}
        without={NOT_ABROAD}
        taken={countries.map((country) => country.code)}
        value={code}
        onChange={choose}
      />
    </Page>
  )
}
