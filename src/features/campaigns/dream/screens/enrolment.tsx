/*
 * Holds the steps of joining the campaign apart from the choice itself: a status check, a landing
 * page and a success page. The check reads eligibility and passes the customer on to the entries,
 * to the landing page or to a message. The landing page leads to the selection screen, which
 * finishes at the success route. The success page then clears the eligibility answer that the
 * check began with.
 */
import { useTranslation } from 'react-i18next'
import { useWindowDimensions, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ListRow, LogoLoader, Page, ResultPage, Section, Text, TextBold, useUserSegment } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import type { TextKey } from '@/core/i18n/textKeys'
import { currentLanguage } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_DREAM_CAMPAIGN_ENROLMENT_LANDING,
  ROUTE_DREAM_CAMPAIGN_ENROLMENT_SELECTION,
  ROUTE_DREAM_CAMPAIGN_ENROLMENT_SUCCESS,
  ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { Confetti } from '@/core/components/motion/Confetti'
import { STAMP } from '@/core/utils/pictureUrl'
import { Drawing, Film, WidePicture } from '../../shared/pictures'
import { DreamCampaignExamples } from '../components/DreamCampaignExamples'
import { isDreamType, NOT_INTERESTED } from '../constants'
import { enrolmentUrl } from '../dreams'
import { fetchDreamCampaignEligibility } from '../state'

/** Asks where the customer stands, and gives way to the screen for that. */
export function DreamCampaignCheckUserStatusScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  // Shared ending for a customer who has already declined and for a failed read. The texts differ,
  // but both lead back to the dashboard.
  const turnAway = (heading: TextKey, subHeading: TextKey) =>
    showMessage(navigation, {
      variant: 'error',
      closing: true,
      heading: t(heading),
      subHeading: t(subHeading),
      btnText: t('global.backToDashBoard'),
      navTo: backToDashboard,
    })
  // The outcome is handled entirely in the callbacks, so the component needs just the loading
  // flag.
  const { loading } = useRead(fetchDreamCampaignEligibility, undefined, {
    onSuccess: ({ dream: dreamType = '' }) => {
      // A refusal is stored in the same field as a dream, so it is tested before the value is
      // treated as one. A recognised dream means that the customer is enrolled, and whatever
      // remains goes to the landing page.
      if (dreamType === NOT_INTERESTED)
        turnAway(
          'codes.oza.dreamCampaign.checkUserStatus.title',
          'codes.oza.dreamCampaign.checkUserStatus.notInterested',
        )
      else if (isDreamType(dreamType)) navigation.replace(ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES, { dreamType })
      else navigation.replace(ROUTE_DREAM_CAMPAIGN_ENROLMENT_LANDING, { dreamType })
    },
    // A failed read says nothing about where the customer stands, so it leads to the general error
    // and not to the landing page.
    onError: () => turnAway('errors.somethingSeemsWrong', 'errors.thisCouldBeBecause'),
  })
  // The page has no header and is blank apart from the loader, as the customer is moved on once
  // the answer arrives.
  return <Page header={null}>{loading && <LogoLoader />}</Page>
}

/**
 * Presents the campaign and its prizes before the customer picks a dream. The pictures depend on
 * the user segment, except the weekly one, which depends on the current language. The `dreamType`
 * parameter that the status check passes is not read here.
 */
export function DreamCampaignEnrolmentLandingScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.dreamCampaign.enrolment.landing')
  const { userSegments: segment } = useUserSegment()
  // The animation takes a fifth of the window's height, so a window 800 high gives it 160. The
  // hook renders the page again when the window changes size, for example on rotation.
  const { height } = useWindowDimensions()
  return (
    <Page
      title={text('title')}
      picture={<Film url={enrolmentUrl(`entrypoint/${segment}/animation.json${STAMP}`)} height={height / 5} />}
      heading={text('heading')}
      action={{
        label: text('bottomCta'),
        onPress: () => navigation.navigate(ROUTE_DREAM_CAMPAIGN_ENROLMENT_SELECTION),
      }}
    >
      <TextBold heighted variant="paragraph4" boldVariant="caption1" text={text('subHeading')} />
      <Section title={text('drawInfo.heading')}>
        <Text grey>{text('drawInfo.subHeading')}</Text>
        <WidePicture uri={enrolmentUrl(`draw/${segment}/grand-draw-banner.png${STAMP}`)} aspectRatio={2.4} />
        <Text grey>{text('drawInfo.info')}</Text>
        <View>
          {['car', 'gold', 'worldTour', 'cash'].map((prize) => (
            <ListRow key={prize} title={text('drawInfo.oneWinner')} value={text(`drawInfo.${prize}`)} />
          ))}
        </View>
      </Section>
      <Drawing uri={enrolmentUrl(`draw/weekly/${currentLanguage()}/weekly.svg${STAMP}`)} height={120} />
      <DreamCampaignExamples />
    </Page>
  )
}

/**
 * Confirms the enrolment from its route parameters. The button and the back key both finish the
 * journey at the entries screen, so going back doesn't return to a selection that has already been
 * submitted.
 */
export function DreamCampaignEnrolmentSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_DREAM_CAMPAIGN_ENROLMENT_SUCCESS>) {
  // Defaults cover a dream that the selection screen couldn't match and an answer that came
  // without a draw date.
  const { selectedDreamSubTitle = '', grandDrawDate = '', imageUrl = '', dream = '' } = route.params
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const seeEntries = () => finishJourney(ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES, { dreamType: dream })
  // The stored answer still describes the customer as not enrolled, so it has to go once this page
  // opens.
  useOnOpen(() => dispatch(fetchDreamCampaignEligibility.clear()))
  useBackKey(seeEntries)
  // An empty result hides the message below, while the heading and the examples still show.
  const date = getFormattedDate(grandDrawDate, 'Do MMMM YYYY')
  return (
    <ResultPage
      picture={
        <View>
          <Drawing uri={imageUrl} width={200} height={200} />
          <Confetti />
        </View>
      }
      title={t('codes.oza.dreamCampaign.enrolment.success.heading', { dreamType: selectedDreamSubTitle })}
      action={{ label: t('codes.oza.dreamCampaign.enrolment.success.primaryCta'), onPress: seeEntries }}
    >
      {!!date && (
        <TextBold
          align="center"
          variant="paragraph4"
          boldVariant="caption1"
          text={t('codes.oza.dreamCampaign.enrolment.success.message', { date })}
        />
      )}
      <DreamCampaignExamples />
    </ResultPage>
  )
}
