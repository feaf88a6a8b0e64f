import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { InfoMessageRow, Page, ResultPage, Sheet } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { CarIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_INSURANCE_MOTOR_RENEW_SELECT,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICY_LIST,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CUS_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_RETRIEVE_QUOTE_LANDING,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { buildGeneralBenefits, InsuranceBenefitsLayout } from '../../common/components/InsuranceBenefitsLayout'
import { JourneyRow, SavedQuotes } from '../../common/components/JourneyRow'
import { leaveToInsuranceHome, leaveToPortfolio } from '../../common/components/Step'
import { daysLeftOn, inDirhams } from '../../common/formats'
import { clearAllJourneyData } from '../../common/state'
import { useInBackground } from '../../common/useInBackground'
import { termOf, useWords } from '../../common/useWords'
import { MotorLandingLayout } from '../components/MotorLandingLayout'
import { carOf, priceOf } from '../quoting'
import { motorRetrieveQuotes, motorTriggerMail } from '../state'
import { awaitPrice } from '../useMotorJourney'
import '../../common/texts'
import '../texts'

export function MotorQuoteOptionsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useWords()
  const { addEventParam } = useJourneyAnalytics()
  const [isAsking, setIsAsking] = useState(false)

  const onQuotePathDecided = (hasInsurance: boolean) => {
    setIsAsking(false)
    if (hasInsurance) return navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR, { hasInsurance })
    addEventParam('retrieveQuote', 'No')
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING)
  }

  return (
    <Page title={w('motor_insurance_heading')} heading={w('journeys.heading')}>
      <View>
        <JourneyRow id="buyNew" onPress={() => setIsAsking(true)} />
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
        visible={isAsking}
        onDismiss={() => setIsAsking(false)}
        icon={<CarIcon />}
        title={w('quote.motorInsurance.alreadyInsured')}
        text={w('quote.motorInsurance.alreadyInsuredText')}
        secondary={{ label: t('global.yes'), onPress: () => onQuotePathDecided(true) }}
        action={{ label: t('global.no'), onPress: () => onQuotePathDecided(false) }}
      />
    </Page>
  )
}

export function MotorBenefitsScreen({ navigation }: ScreenProps) {
  const w = useWords()
  return (
    <InsuranceBenefitsLayout
      title={w('motor_insurance_heading')}
      heading={w('landingPage.motorInsurance.heading')}
      description={w('landingPage.motorInsurance.description')}
      highLightedFeatures={buildGeneralBenefits(w, 'motorInsurance')}
      kfsUrl="insurance/mobile/motor/KFS.pdf"
      onClickCta={() => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN)}
    />
  )
}

export function MotorLandingScreen({ navigation }: ScreenProps) {
  const w = useWords('quote.motorInsurance')
  const dispatch = useDispatch()
  const start = () => {
    dispatch(clearAllJourneyData())
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_CUS_DETAILS)
  }
  return (
    <MotorLandingLayout
      description={w('description')}
      stepsTitle={w('threeSimpleSteps')}
      progressSteps={[1, 2, 3].map((step) => ({ heading: w(`step${step}Heading`), description: w(`step${step}`) }))}
      documentsList={[w('doc1'), w('doc2'), w('doc3')]}
      handleProceed={start}
    />
  )
}

export function MotorRetrieveQuoteScreen({ navigation }: ScreenProps) {
  const w = useWords()
  return (
    <SavedQuotes
      state={useRead(motorRetrieveQuotes)}
      describe={(quote) => ({
        title: carOf(quote) || w('motor_insurance_heading'),
        reference: quote.quoteId,
        createdDate: quote.createdDate,
      })}
      onChoose={(quote) => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE, { quote })}
      onNew={() => navigation.replace(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING)}
    />
  )
}

export function MotorSavedQuoteScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE>) {
  const w = useWords('retrievedQuote.motorInsurance')
  const dispatch = useDispatch()
  const { quote } = route.params
  const totals = (quote.plans ?? []).map((plan) => priceOf(plan).total)
  const seePlans = () => {
    if (!totals.length) return awaitPrice()
    dispatch(clearAllJourneyData())
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION, { quote })
  }
  return (
    <Page
      title={w('title')}
      heading={carOf(quote) || undefined}
      action={{ label: w('seePlans'), onPress: seePlans }}
      secondary={{
        label: w('generateNew'),
        onPress: () => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING),
      }}
    >
      <ReviewList
        rows={[
          { label: w('quoteRef'), value: quote.quoteId },
          { label: w('quoteExpiry'), value: quote.createdDate && Math.max(0, daysLeftOn(quote.createdDate)) },
          { label: w('holder'), value: [quote.firstName, quote.lastName].filter(Boolean).join(' ') },
          { label: w('regPlace'), value: termOf(quote.placeOfRegistrationDesc) },
          totals.length > 0 && { label: w('from'), value: inDirhams(Math.min(...totals)), strong: true },
        ]}
      />
    </Page>
  )
}

/** `isTcJourney`: the insurer has the car's details, and will give its price on the telephone. */
export function MotorQuoteUnavailableScreen({ route }: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR>) {
  const { t } = useTranslation()
  const w = useWords('errorPage.motorInsurance')
  const { addEventParam } = useJourneyAnalytics()
  const mail = useInBackground(motorTriggerMail)
  const { hasInsurance, isTcJourney, fromInsPortfolio } = route.params
  const say = (key: 'description' | 'description2' | 'description3') =>
    w(isTcJourney ? `${key}_tc` : key, { address: t('codes.insuranceOnboarding.assuranceMail') })
  const leave = fromInsPortfolio ? leaveToPortfolio : leaveToInsuranceHome
  useBackKey(leave)
  const askForCall = useEffectEvent(() => {
    if (!hasInsurance) return
    addEventParam('error', 'Instant_Quotation_Not_Available')
    addEventParam('emailType', 'Instant_Quotation_Not_Available_Email_Sent')
    mail({ handleQuoteEmail: false })
  })
  useEffect(() => askForCall(), [])
  return (
    <ResultPage
      variant="info"
      title={w('heading')}
      text={say('description')}
      action={{ label: t('lable.done'), onPress: leave }}
    >
      <InfoMessageRow infoMessage={`${say('description2')} ${say('description3')}`} />
    </ResultPage>
  )
}
