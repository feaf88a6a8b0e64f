/*
 * Holds the ways into home insurance: buying anew, opening a saved quotation, or resuming where
 * the customer left. Buying leads through the benefits, whose button clears earlier answers before
 * the first question. Resuming clears them as well, then puts back what is known of the saved one.
 * A quotation picked from the list takes another path: it travels in the route's params to its
 * summary and on to the price, without being written to the journey's state here.
 */
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ListRow, Page } from '@/core/components'
import { BasketIcon, BriefcaseIcon, ClockIcon, HomeIcon, UsersIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_INSURANCE_HOME_CONTENT_BENEFITS,
  ROUTE_INSURANCE_HOME_COVER_OPTION,
  ROUTE_INSURANCE_HOME_OWNERSHIP_DETAIL,
  ROUTE_INSURANCE_HOME_QUOTATION,
  ROUTE_INSURANCE_HOME_RETRIEVED_QUOTE,
  ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE,
} from '@/core/navigation/routeNames'
import type { RouteName, ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { InsuranceBenefitsLayout } from '../../common/components/InsuranceBenefitsLayout'
import { JourneyRow, SavedQuotes } from '../../common/components/JourneyRow'
import { InsuranceInfoSheet, Points } from '../../common/components/pieces'
import { Step } from '../../common/components/Step'
import { daysLeftOn } from '../../common/formats'
import { useWords } from '../../common/useWords'
import { nextValueStep } from '../covers'
import {
  clearAllData,
  getRetriveQuoteId,
  selectCoverDetail,
  selectOwnerShipDetail,
  setHomeInJourney,
  whereYouLeft,
} from '../state'
import { propertyTypeFormatter, useHomeQuoteRows } from '../useHomeQuoteRows'
import { useHomeStep } from '../useHomeStep'
import '../texts'

/**
 * The row for resuming appears only once the read has brought an id; until then, or without one,
 * the other two stand alone. It leads to the first value step of the saved covers, or to the
 * choice of covers if they give no such step.
 */
export function HomeJourneySelectionScreen({ navigation }: ScreenProps) {
  const w = useWords()
  const dispatch = useDispatch()
  const left = useRead(whereYouLeft).response
  // What isn't known of the saved property is asked again, from the choice of covers on.
  const step = left?.id && (nextValueStep(left.covers) ?? ROUTE_INSURANCE_HOME_COVER_OPTION)
  // Clearing has to come first, or it would wipe what the next lines put back. The property type
  // is not restored, and the cover screen relies on that: a quotation id without a property type
  // tells it that the quotation was resumed.
  const resume = (at: RouteName) => {
    dispatch(clearAllData())
    dispatch(setHomeInJourney({ quoteId: left?.id }))
    dispatch(selectOwnerShipDetail({ ownerShipId: left?.ownershipType }))
    dispatch(selectCoverDetail({ covers: left?.covers }))
    navigation.navigate(at)
  }
  return (
    <Page title={w('home_insurance')} heading={w('journeys.heading')}>
      <View>
        <JourneyRow id="buyNew" onPress={() => navigation.navigate(ROUTE_INSURANCE_HOME_CONTENT_BENEFITS)} />
        <JourneyRow
          id="retrieveQuote"
          onPress={() => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE)}
        />
        {step && <ListRow icon={<ClockIcon />} title={w('journeys.whereLeft')} onPress={() => resume(step)} />}
      </View>
    </Page>
  )
}

/**
 * The answers are cleared when the customer applies and not when the screen opens, so just looking
 * at the benefits leaves a started journey as it is.
 */
export function HomeBenefitsScreen({ navigation }: ScreenProps) {
  const w = useWords('benefits.home')
  const common = useWords()
  const dispatch = useDispatch()
  // An icon's position picks its texts: the first goes with benefit_1 and benefit_1_sub, the
  // fourth with benefit_4 and benefit_4_sub. The sheet lists benefits 5 to 8 by title, so a fifth
  // icon here would show benefit_5 twice.
  const features = [<HomeIcon key="1" />, <BasketIcon key="2" />, <BriefcaseIcon key="3" />, <UsersIcon key="4" />]
  const apply = () => {
    dispatch(clearAllData())
    navigation.navigate(ROUTE_INSURANCE_HOME_OWNERSHIP_DETAIL)
  }
  return (
    <InsuranceBenefitsLayout
      title={common('home_insurance')}
      heading={w('heading')}
      description={w('description')}
      highLightedFeatures={features.map((icon, at) => ({
        icon,
        title: w(`benefit_${at + 1}`),
        text: w(`benefit_${at + 1}_sub`),
      }))}
      kfsUrl="/insurance/common/home/KFS.pdf"
      onClickCta={apply}
    >
      <InsuranceInfoSheet label={w('benefits_cta')} title={common('key_benefits')}>
        <Points points={[5, 6, 7, 8].map((at) => ({ title: w(`benefit_${at}`) }))} />
      </InsuranceInfoSheet>
    </InsuranceBenefitsLayout>
  )
}

/**
 * The chosen quotation is passed on whole, so the next screen can show it without another read.
 * Rows fall back on the general product text where the property type is missing, and on the
 * quotation's id where the reference number is. A new quotation takes the place of the list in the
 * stack.
 */
export function HomeRetrieveQuoteScreen({ navigation }: ScreenProps) {
  const w = useWords('quote.homeInsurance')
  const common = useWords()
  return (
    <SavedQuotes
      state={useRead(getRetriveQuoteId)}
      describe={({ propertyType, quoteRefNo, quoteId, createdDate }) => ({
        title: propertyType ? propertyTypeFormatter(w, propertyType) : common('home_insurance'),
        reference: quoteRefNo ?? quoteId,
        createdDate,
      })}
      onChoose={(selectedQuotation) => navigation.navigate(ROUTE_INSURANCE_HOME_RETRIEVED_QUOTE, { selectedQuotation })}
      onNew={() => navigation.replace(ROUTE_INSURANCE_HOME_CONTENT_BENEFITS)}
    />
  )
}

/**
 * Works entirely from the quotation in the route's params, which goes on to the price screen as
 * the insured data beside its own id. The days left are held at zero once the quotation has run
 * out, and the row stays without a value if there is no creation date.
 */
export function HomeRetrievedQuoteScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_HOME_RETRIEVED_QUOTE>) {
  const w = useWords('retrievedQuote.homeInsurance')
  const { frame } = useHomeStep(0.5)
  const quote = route.params.selectedQuotation
  const rows = useHomeQuoteRows(quote)
  return (
    <Step
      frame={frame}
      heading={w('heading')}
      label={w('proceedToPayment')}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_HOME_QUOTATION, { quoteId: quote.quoteId, insured: quote })}
      secondary={{ label: w('generateNew'), onPress: () => navigation.navigate(ROUTE_INSURANCE_HOME_CONTENT_BENEFITS) }}
    >
      <ReviewList
        rows={[
          { label: w('quoteRef'), value: quote.quoteRefNo },
          { label: w('quoteExpiry'), value: quote.createdDate && Math.max(0, daysLeftOn(quote.createdDate)) },
          ...rows,
        ]}
      />
    </Step>
  )
}
