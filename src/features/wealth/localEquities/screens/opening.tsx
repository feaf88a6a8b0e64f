/*
 * Opens the journey. A router clears what an earlier visit left, reads the eligibility and
 * replaces itself with the first step that suits the answer, or with the error page. The
 * introduction leads on to the progress page, and that one to the insider questions. Whether the
 * customer came from the IPO is caught by the router and saved with the selection, where later
 * screens read it.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { InfoMessageRow, LogoLoader, Page, PageHeading, Text } from '@/core/components'
import { Carousel } from '@/core/components/carousels/Carousel'
import { spacing } from '@/core/components/spacing/Spacer'
import {
  ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN,
  ROUTE_LOCALEQUITIES_INSIDERTRADER_SCREEN,
  ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { onPage } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { ENTRY_POINTS } from '../../ipo/ipoConstants'
import { clearEntryPointData, entryFromSelector } from '../../ipo/state'
import { FinancialMarket, Stocks, Trading } from '../components/illustrations'
import { LocalEquitiesProgressTracker } from '../components/LocalEquitiesProgressTracker'
import { Notice, Step } from '../components/Step'
import { firstStep } from '../firstStep'
import { useEligibility, useEquitiesTexts, useExit } from '../hooks'
import {
  clearAllVelmSecurityDataRequest,
  postCustomerDetails,
  velmoraSecuritiesOnboardingEligibility,
  velmoraSecuritySaveUserSelectedData,
} from '../state'

export function LocalEquitiesLandingRouter({ navigation }: ScreenProps) {
  const dispatch = useDispatch()
  // Only the value of the first render counts, because `useState` ignores its argument afterwards.
  // The entry point is cleared below when the screen opens, so a live reading would turn false
  // before the eligibility answer arrives.
  const [isForIpo] = useState(useAppSelector(entryFromSelector) === ENTRY_POINTS.IPO)

  useOnOpen(() => {
    dispatch(clearAllVelmSecurityDataRequest())
    dispatch(postCustomerDetails.clear())
    // The entry point holds for this visit alone.
    dispatch(clearEntryPointData())
  })
  // Both outcomes use `replace`, so the loader does not stay in the history and going back does
  // not land on it.
  useRead(velmoraSecuritiesOnboardingEligibility, undefined, {
    onSuccess: (eligibility) => {
      // Starts the selection afresh, with no account and no details but with the IPO flag. It is
      // saved before the navigation, so the next screen finds it in place.
      dispatch(velmoraSecuritySaveUserSelectedData({ selectedAccount: null, reviewDetails: null, isForIpo }))
      navigation.replace(firstStep(eligibility, isForIpo))
    },
    onError: () => navigation.replace(ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN),
  })
  return <LogoLoader />
}

/**
 * The order is tied to the texts: the picture at index 0 goes with `screen1`, the one at index 2
 * with `screen3`. Another slide needs another pair of texts, and reordering the pictures means
 * reordering the texts too.
 */
const slides = [FinancialMarket, Trading, Stocks]

export function LocalEquitiesDescriptionScreen({ navigation }: ScreenProps) {
  const text = useEquitiesTexts('initialDescription')
  // One colour serves the dots and the slide titles. It is derived from the theme's primary colour
  // rather than used raw, since it has to be read against the page.
  const colour = onPage(useTheme().get('primary'))
  return (
    <Step
      title={text('title')}
      action={{
        label: text('setupTradingAccount'),
        onPress: () => navigation.navigate(ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN),
      }}
    >
      <Carousel
        data={slides}
        style={styles.carousel}
        dotsStyle={styles.dots}
        dotColor={colour}
        renderItem={({ item: Picture, index }) => (
          <View style={styles.slide}>
            <Picture width={260} />
            <Text bold variant="heading5" align="center" color={colour}>
              {text(`screen${index + 1}.title`)}
            </Text>
            <Text grey heighted align="center">
              {text(`screen${index + 1}.description`)}
            </Text>
          </View>
        )}
      />
    </Step>
  )
}

export function LocalEquitiesProgressScreen({ navigation }: ScreenProps) {
  const text = useEquitiesTexts('progressTracker')
  const header = useEquitiesTexts('appHeader')
  // Until the eligibility is known, the ADX notice is left out and the footer uses `note`. A
  // `journeyStatus` in the answer switches the footer to `resumeNote`.
  const eligibility = useEligibility()
  const exit = useExit()
  const showAdxNotice = eligibility?.adxAccountAvailable
  return (
    <Page
      {...exit}
      title={header('localEquities')}
      footer={<InfoMessageRow infoMessage={text(eligibility?.journeyStatus ? 'resumeNote' : 'note')} />}
      action={{
        label: text('cta.initiateAccount'),
        onPress: () => navigation.navigate(ROUTE_LOCALEQUITIES_INSIDERTRADER_SCREEN),
      }}
    >
      {showAdxNotice && <Notice message={text('adxTitle')} />}
      <Notice message={text('ninInfoTitle')} />
      <PageHeading heading={text('getStarted')} intro={text('subheader')} />
      <LocalEquitiesProgressTracker />
    </Page>
  )
}

/**
 * The automatic vertical margins share out the free height above and below the carousel, which
 * centres it.
 */
const styles = StyleSheet.create({
  carousel: { marginVertical: 'auto' },
  slide: { alignItems: 'center', gap: spacing.md },
  dots: { alignSelf: 'center', marginTop: spacing.lg },
})
