/*
 * Shows the result page that follows a successful enrolment: the dream's picture under confetti,
 * the grand draw date and some examples. The dream's details come from the route parameters, which
 * the selection screen fills in. The button and the back key share one handler, so both ways out
 * end the journey at the entries screen.
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ResultPage, TextBold } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { Confetti } from '@/core/components/motion/Confetti'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_DREAM_CAMPAIGN_ENROLMENT_SUCCESS, ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { dayInWords } from '@/core/utils/dates'
import { Drawing } from '../../shared/pictures'
import { DreamCampaignExamples } from '../components/DreamCampaignExamples'
import { fetchDreamCampaignEligibility } from '../state'

export default function DreamCampaignEnrolmentSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_DREAM_CAMPAIGN_ENROLMENT_SUCCESS>) {
  // The selection screen may pass an undefined subtitle, picture or draw date, so all four have a
  // default.
  const { selectedDreamSubTitle = '', grandDrawDate = '', imageUrl = '', dream = '' } = route.params
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const seeEntries = () => finishJourney(ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES, { dreamType: dream })
  // The stored eligibility answer was read before the dream was submitted, so it is dropped once
  // enrolment has succeeded.
  useOnMount(() => dispatch(fetchDreamCampaignEligibility.clear()))
  useBackKey(seeEntries)
  // When this comes back empty, the message is left out rather than shown with a gap where the
  // date belongs.
  const date = dayInWords(grandDrawDate, 'Do MMMM YYYY')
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
