import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import {
  ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX,
  ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE,
  ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE_LIST,
  ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { AddButton } from '@/features/applicant/AddedItem'
import { type CountryEntry, countriesWithout, countryEntry } from '@/features/applicant/countries'
import { CountryCodeField } from '@/features/applicant/fields'
import { CountryItem } from '@/features/applicant/tax/TaxResidencies'
import { useStep } from '../useStep'
import { fatcaCrsTaxInfoSelector, setInwardRemittanceData } from './state'

const NOT_ABROAD = ['AE']

function useRemittanceCountries() {
  const dispatch = useDispatch()
  const { remittanceCountryList: countries } = useAppSelector(fatcaCrsTaxInfoSelector).inwardRemittance
  return {
    countries,
    store: (remittanceCountryList: CountryEntry[]) => dispatch(setInwardRemittanceData({ remittanceCountryList })),
  }
}

export function InwardRemittanceListScreen({ navigation }: ScreenProps) {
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

export function InwardRemittanceCountryScreen({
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
