import { useTranslation } from 'react-i18next'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CONFIRMATION,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'
import { Step } from '../../shared/components/Step'
import { numberFormat } from '../../shared/formats'
import { termOf } from '../../shared/terms'
import { questions } from '../questions'
import { buildMotorQuoteRequest } from '../quoting'
import { motorGetQuote, NO_INSTANT_QUOTE } from '../state'
import { awaitPrice, useFrame, useMotorJourney } from '../useMotorJourney'

/** The details that will be sent to the insurer. */
export default function MotorDetailsConfirmationScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_MOTOR_CONFIRMATION>) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.vehicleDetails.motorInsurance')
  const { values } = useMotorJourney()
  const { answers } = route.params
  const request = buildMotorQuoteRequest(values, answers)
  const { send, waiting } = useOrder(motorGetQuote, {
    onSuccess: (quote) =>
      quote.plans?.length
        ? navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION, { quote: { ...request, ...quote } })
        : awaitPrice(),
    onError: ({ errorCode }, { tell }) => (errorCode === NO_INSTANT_QUOTE ? awaitPrice() : tell()),
    onLost: showRepeatable,
  })
  const { make, model, spec, year, regPlace, drivingExp } = values
  return (
    <Step
      frame={useFrame(0.48)}
      heading={w('confirmHeading')}
      intro={w('confirmText')}
      label={w('getQuote')}
      onNext={() => send(request)}
      loading={waiting}
    >
      <ReviewList
        rows={[
          { label: w('holder'), value: values.fullName, note: request.dateOfBirth },
          {
            label: w('car'),
            value: [make, model, spec].map((code) => code?.description).join(' '),
            note: year?.description,
          },
          { label: w('value'), value: numberFormat(answers.sumInsured) },
          { label: w('regPlace'), value: termOf(regPlace?.description) },
          { label: w('drivingExp'), value: termOf(drivingExp?.description) },
          ...questions.map((name) => ({ label: w(name), value: t(answers[name] ? 'common.yes' : 'common.no') })),
          answers.isMortgaged && { label: w('bank'), value: answers.bank?.description },
        ]}
      />
    </Step>
  )
}
