import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import {
  ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX,
  ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY,
  ROUTE_CASA_ONBOARDING_TAX_RESIDENT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AddButton } from '@/features/applicant/AddedItem'
import { countriesWithout } from '@/features/applicant/countries'
import { CountryItem } from '@/features/applicant/tax/TaxResidencies'
import { describeTaxNumber, NOT_TAX_COUNTRIES } from '@/features/applicant/tax/tax'
import { useStep } from '../../useStep'
import type { TaxEntry } from '../state'
import { useResidencies } from '../useResidencies'

const MOST_RESIDENCIES = 3

export default function TaxResidentListScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { entries, countries, store } = useResidencies()
  const { logAnalyticEvents } = useStep('MoreDetails', 'TaxResidentDetails', {
    gaEventName: 'CASA_MoreInfo_TaxResident_PageLoaded',
  })

  const change = (changed: TaxEntry) =>
    navigation.navigate(ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY, {
      title: t('codes.casa.onboarding.taxResident.selectCountry'),
      data: countriesWithout(NOT_TAX_COUNTRIES),
      searchRequired: true,
      alreadyselectedCountries: countries,
      onCountrySelected: (country) =>
        store(entries.map((entry) => (entry === changed ? { ...entry, country } : entry))),
    })
  const remove = (removed: TaxEntry) => {
    logAnalyticEvents({ gaEventName: 'CASA_MoreInfo_TaxResident_RemoveInfo' })
    store(entries.filter((entry) => entry !== removed))
  }
  const add = () => {
    navigation.navigate(ROUTE_CASA_ONBOARDING_TAX_RESIDENT)
    logAnalyticEvents({ gaEventName: 'CASA_MoreInfo_TaxResident_AddAnotherInfo' })
  }
  const done = () => {
    logAnalyticEvents({ gaEventName: 'CASA_MoreInfo_TaxResident_Save' })
    navigation.navigate(ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX)
  }

  return (
    <Page
      title={t('codes.casa.onboarding.taxResident.heading')}
      heading={t('codes.casa.onboarding.taxResident.title')}
      action={{ label: t('codes.casa.onboarding.taxResident.buttonLabel'), onPress: done }}
    >
      {entries.map((entry) => (
        <CountryItem
          key={entry.country.code}
          code={entry.country.code}
          text={describeTaxNumber(t, entry)}
          onPress={() => change(entry)}
          onDelete={() => remove(entry)}
        />
      ))}
      {entries.length < MOST_RESIDENCIES && (
        <AddButton label={t('codes.casa.onboarding.taxResident.addAnotherTaxDetails')} onPress={add} />
      )}
    </Page>
  )
}
