import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import {
  ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX,
  ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY,
  ROUTE_CASA_ONBOARDING_TAX_RESIDENT,
  ROUTE_CASA_ONBOARDING_TAX_RESIDENT_LIST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { AddButton } from '@/features/applicant/AddedItem'
import { countriesWithout, countryEntry } from '@/features/applicant/countries'
import { CountryItem } from '@/features/applicant/tax/TaxResidencies'
import { TaxResidencyForm } from '@/features/applicant/tax/TaxResidencyForm'
import { NOT_TAX_COUNTRIES, type TaxResidency, describeTaxNumber } from '@/features/applicant/tax/tax'
import { useStep } from '../useStep'
import { type TaxEntry, fatcaCrsTaxInfoSelector, setTaxResidentData } from './state'
import { getOnlyCountriesFromTaxInfo } from './taxDetails'

const MOST_RESIDENCIES = 3
const TAX_NUMBER_LENGTH = 10

function useResidencies() {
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

export function TaxResidentListScreen({ navigation }: ScreenProps) {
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

export function TaxResidentScreen({ navigation, route }: ScreenProps<typeof ROUTE_CASA_ONBOARDING_TAX_RESIDENT>) {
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
