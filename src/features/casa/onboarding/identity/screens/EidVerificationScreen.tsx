import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page, rules, useForm } from '@/core/components'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import {
  ROUTE_CASA_ONBOARDING_EID_EDIT,
  ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE_PP,
  ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { getCountryName } from '@/core/utils/countries'
import { getFormattedDate } from '@/core/utils/dates'
import { formatEidNo } from '@/core/utils/texts'
import { CountryCodeField } from '@/features/applicant/fields'
import { customerMoreInfoSelector, setCountryOfBirth } from '../../customerRecord'
import { employmentInfoSelector } from '../../employment/state'
import { useStep } from '../../useStep'
import { fullNameOf, nationalityOf } from '../casaOcrUtils'
import { eidConfirm } from '../state'

export default function EidVerificationScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { eidDetails: eid, countryOfBirth } = useAppSelector(customerMoreInfoSelector)
  const { isGoldEligible } = useAppSelector(employmentInfoSelector)
  const { logAnalyticEvents, failures } = useStep('Identity', 'VerifyEID', {
    adjustEventName: 'ZEID_review_screen',
    gaEventName: 'CASA_Identity_VerifyEID_PageLoaded',
  })
  // Not part of the form's values, because the customer may still correct the nationality.
  const suggestion = countryOfBirth || nationalityOf(eid)
  const form = useForm(
    { countryOfBirth: '' },
    { countryOfBirth: suggestion ? [] : rules.required() },
    { keeps: eid.identity_number },
  )
  const country = form.values.countryOfBirth || suggestion
  const { send, waiting } = useOrder(eidConfirm, {
    onSuccess: (_, confirmed) => {
      dispatch(setCountryOfBirth(confirmed.countryOfBirth))
      logAnalyticEvents({
        adjustEventName: 'ZEID_completed',
        adjustVelmoraEventName: isGoldEligible ? 'Step_32_Gold_Verify_Emirates_ID' : 'Step_16_Verify_Emirates_ID',
      })
      navigation.navigate(
        isGoldEligible ? ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE_PP : ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH,
      )
    },
    ...failures,
  })

  const rows = [
    { label: t('common.emiratesIdNumber'), value: formatEidNo(eid.identity_number ?? '') },
    {
      label: t('codes.casa.onboarding.eid.nationality'),
      value: getCountryName(nationalityOf(eid)) ?? eid.nationality_front,
    },
    { label: t('common.dateOfBirth'), value: getFormattedDate(eid.birth_date) },
    { label: t('common.expiryDate'), value: getFormattedDate(eid.expiry_date) },
  ]
  const picture = eid.user_pic ?? eid.photo
  return (
    <Page
      title={t('codes.casa.onboarding.capture.title')}
      progress={0.37}
      heading={t('codes.casa.onboarding.eid.heading')}
      action={{
        label: t('common.confirm'),
        onPress: form.submit(() => send({ countryOfBirth: country })),
        loading: waiting,
      }}
    >
      <OcrDataReviewCard
        picture={picture && `data:image/jpeg;base64,${picture}`}
        name={fullNameOf(eid)}
        gender={eid.gender && t(eid.gender.startsWith('F') ? 'global.female' : 'global.male')}
        otherData={rows.filter(({ value }) => value)}
        onEdit={() => navigation.navigate(ROUTE_CASA_ONBOARDING_EID_EDIT)}
      />
      <CountryCodeField
        label={t('codes.casa.onboarding.eid.countryOfBirth')}
        {...form.choice('countryOfBirth')}
        value={country}
      />
    </Page>
  )
}
