import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { EfrAdjustEventNames } from '@/core/analytics/attribution'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { Page, Section, useForm } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import {
  ROUTE_ONBOARDING_ADD_DELIVERY_DETAILS,
  ROUTE_ONBOARDING_COMMON_LIST_SCREEN,
} from '@/core/navigation/routeNames'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useOrder } from '@/core/state/useOrder'
import { titleIn } from '@/features/applicant/wealth/wealth'
import { useEfrCustomerDetails } from '../../faceCheck/state'
import { useCountryOfBirth } from '../../shared/countryOfPlace'
import { repeatable } from '../../shared/handleEFRError'
import { FatcaAndCrsSection } from '../components/FatcaAndCrsSection'
import { erfOnBoardingTaxDetails, setCustomerInfo, useOnboardingEmploymentData } from '../state'
import { formatTaxDetailsRequest, getDefaultSourceOfFunds, getSourceOfFunds, noTaxAnswers } from '../taxDetailsHelpers'

export default function OnboardingTaxDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { fireEfrAdjustEvent, setEfrEventParams } = useEfrAnalytics()
  const { employmentType } = useOnboardingEmploymentData()
  const { efrPlaceOfBirth } = useEfrCustomerDetails()
  const birth = useCountryOfBirth(efrPlaceOfBirth)
  const form = useForm(
    { answers: noTaxAnswers },
    { answers: ({ us }) => !us && t('kit.required') },
    { keeps: CUSTOMER },
  )
  const [sourceOfFunds, setSourceOfFunds] = useKept(
    employmentType,
    'sourceOfFunds',
    getDefaultSourceOfFunds(employmentType),
  )
  const { send, waiting } = useOrder(erfOnBoardingTaxDetails, {
    ...repeatable,
    onSuccess: () => navigation.navigate(ROUTE_ONBOARDING_ADD_DELIVERY_DETAILS),
  })
  const reportSource = (value: string) => setEfrEventParams([{ key: ExtraEventParams.SOURCE_OF_FUNDS, value }])
  useOnMount(() => reportSource(sourceOfFunds))

  const sources = getSourceOfFunds(t, employmentType)
  const chooseSource = () =>
    navigation.navigate(ROUTE_ONBOARDING_COMMON_LIST_SCREEN, {
      title: t('codes.oza.efrOnboarding.taxDetails.source_of_fund'),
      data: sources,
      onItemSelected: ({ key }) => {
        setSourceOfFunds(key)
        reportSource(key)
      },
    })
  const next = form.submit(({ answers }) =>
    birth.settle((countryOfBirth) => {
      fireEfrAdjustEvent(EfrAdjustEventNames.WTax_details_is_completed)
      dispatch(setCustomerInfo({ countryOfBirth }))
      send(formatTaxDetailsRequest({ ...answers, sourceOfFunds, placeOfBirth: efrPlaceOfBirth, countryOfBirth }))
    }),
  )
  return (
    <Page
      title={t('codes.oza.efrOnboarding.taxDetails.header')}
      progress={0.6}
      heading={t('codes.oza.efrOnboarding.taxDetails.subHeader')}
      intro={t('codes.oza.efrOnboarding.taxDetails.infoHeader')}
      action={{
        label: t('codes.oza.efrOnboarding.nextButtonLabel'),
        onPress: next,
        loading: waiting || birth.loading,
        testID: 'buttonTestID',
      }}
    >
      <FatcaAndCrsSection {...form.choice('answers')} />
      <Section title={t('codes.oza.efrOnboarding.taxDetails.fundsQuestion')}>
        <ChoiceField
          label={t('codes.oza.efrOnboarding.taxDetails.source_of_fund')}
          value={titleIn(sources, sourceOfFunds)}
          onPress={chooseSource}
        />
      </Section>
    </Page>
  )
}
