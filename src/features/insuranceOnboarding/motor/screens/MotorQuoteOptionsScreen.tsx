import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Page, Sheet } from '@/core/components'
import { CarIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_INSURANCE_MOTOR_RENEW_SELECT,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICY_LIST,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_RETRIEVE_QUOTE_LANDING,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { JourneyRow } from '../../shared/components/JourneyRow'

export default function MotorQuoteOptionsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding')
  const { addEventParam } = useJourneyAnalytics()
  const [isQuestionOpen, setIsQuestionOpen] = useState(false)

  const onQuotePathDecided = (hasInsurance: boolean) => {
    setIsQuestionOpen(false)
    if (hasInsurance) return navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR, { hasInsurance })
    addEventParam('retrieveQuote', 'No')
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING)
  }

  return (
    <Page title={w('motor_insurance_heading')} heading={w('journeys.heading')}>
      <View>
        <JourneyRow id="buyNew" onPress={() => setIsQuestionOpen(true)} />
        <JourneyRow
          id="retrieveQuote"
          onPress={() => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_RETRIEVE_QUOTE_LANDING)}
        />
        <JourneyRow id="renew" onPress={() => navigation.navigate(ROUTE_INSURANCE_MOTOR_RENEW_SELECT)} />
        <JourneyRow
          id="claimView"
          onPress={() => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICY_LIST)}
        />
      </View>
      <Sheet
        visible={isQuestionOpen}
        onDismiss={() => setIsQuestionOpen(false)}
        icon={<CarIcon />}
        title={w('quote.motorInsurance.alreadyInsured')}
        text={w('quote.motorInsurance.alreadyInsuredText')}
        secondary={{ label: t('common.yes'), onPress: () => onQuotePathDecided(true) }}
        action={{ label: t('common.no'), onPress: () => onQuotePathDecided(false) }}
      />
    </Page>
  )
}
