import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { InfoMessageRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { leaveToInsuranceHome, leaveToPortfolio } from '../../shared/components/Step'
import { useInBackground } from '../../shared/useInBackground'
import { motorTriggerMail } from '../state'

/** `isTcJourney`: the insurer has the car's details and will call with a price. */
export default function MotorQuoteUnavailableScreen({
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR>) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.errorPage.motorInsurance')
  const { addEventParam } = useJourneyAnalytics()
  const mail = useInBackground(motorTriggerMail)
  const { hasInsurance, isTcJourney, fromInsPortfolio } = route.params
  const textOf = (key: 'description' | 'description2' | 'description3') =>
    w(isTcJourney ? `${key}_tc` : key, { address: t('codes.insuranceOnboarding.assuranceMail') })
  const leave = fromInsPortfolio ? leaveToPortfolio : leaveToInsuranceHome
  useBackKey(leave)
  const requestCall = useEffectEvent(() => {
    if (!hasInsurance) return
    addEventParam('error', 'Instant_Quotation_Not_Available')
    addEventParam('emailType', 'Instant_Quotation_Not_Available_Email_Sent')
    mail({ handleQuoteEmail: false })
  })
  useEffect(() => requestCall(), [])
  return (
    <ResultPage
      variant="info"
      title={w('heading')}
      text={textOf('description')}
      action={{ label: t('lable.done'), onPress: leave }}
    >
      <InfoMessageRow infoMessage={`${textOf('description2')} ${textOf('description3')}`} />
    </ResultPage>
  )
}
