import { useTranslation } from 'react-i18next'
import { Page, rules, Section, SelectField, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_PIMCHILD_ETB_ONBOARDING_DELIVERY_ADDRESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { entriesOf } from '@/core/utils/records'
import { CountryCodeField } from '@/features/applicant/fields'
import { useEfrCustomerDetails } from '@/features/identity/faceCheck/state'
import { SourceOfFunds } from '@/features/identity/onboarding/taxDetailsHelpers'
import { suggestedCountry, useGetCountriesList } from '@/features/identity/shared/countryOfPlace'
import { inLatinLetters } from '@/features/identity/shared/fields'
import { ChildTaxDeclarationList } from '../components/ChildTaxDeclarationList'
import { repeatableForChild } from '../errors'
import { formatTaxDetailsRequest, nothingDeclared } from '../rules'
import { pimEtbChildOnBoardingTaxDetails, useChildOnboardingInfo } from '../state'

export default function ChildFatcaScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.etbChildOnboarding.tax')
  const { eidOcrEidNo, eidOcrNationalityCode } = useChildOnboardingInfo()
  const { efrPlaceOfBirth } = useEfrCustomerDetails()
  const form = useForm(
    { declared: nothingDeclared, placeOfBirth: efrPlaceOfBirth, country: '', sourceOfFunds: SourceOfFunds.others },
    { placeOfBirth: [rules.required(), inLatinLetters()] },
    { keeps: eidOcrEidNo },
  )
  const found = useGetCountriesList(form.values.placeOfBirth)
  const countryOfBirth = form.values.country || suggestedCountry(found.list, eidOcrNationalityCode)
  const { send, waiting } = useOrder(pimEtbChildOnBoardingTaxDetails, {
    ...repeatableForChild,
    onSuccess: () => navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_DELIVERY_ADDRESS),
  })
  const next = form.submit(({ declared, placeOfBirth, sourceOfFunds }) =>
    countryOfBirth
      ? send(formatTaxDetailsRequest({ ...declared, placeOfBirth: placeOfBirth.trim(), countryOfBirth, sourceOfFunds }))
      : form.refuse('country', t('kit.required')),
  )
  const sources = entriesOf(SourceOfFunds).map(([name, value]) => ({
    value,
    label: t(`codes.oza.efrOnboarding.taxDetails.sourceOfFundValues.${name}`),
  }))
  return (
    <Page
      title={text('header')}
      progress={0.5}
      heading={text('title')}
      intro={text('intro')}
      action={{
        label: t('common.continue'),
        onPress: next,
        loading: waiting || (found.loading && !form.values.country),
      }}
    >
      <ChildTaxDeclarationList value={form.values.declared} onChange={(declared) => form.set('declared', declared)} />
      <Section title={text('about')}>
        <TextField label={text('placeOfBirth')} maxLength={50} {...form.text('placeOfBirth')} />
        <CountryCodeField label={text('countryOfBirth')} {...form.choice('country')} value={countryOfBirth} />
        <SelectField label={text('sourceOfFunds')} options={sources} {...form.choice('sourceOfFunds')} />
      </Section>
    </Page>
  )
}
