import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { setJourneyTypeValue } from '@/core/analytics/analyticsActions'
import { loansClickEvents } from '@/core/analytics/journeys'
import { JourneyType } from '@/core/analytics/types'
import { Page } from '@/core/components'
import { WaitingPage } from '@/core/components/layouts/WaitingPage'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_LOANS_WELCOME } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { useResumeOffer } from '../../offer/useOffer'
import { reject } from '../../shared/journey'
import { isAssessed, UAEFTS_APP_STATUS } from '../../shared/loansEnums'
import { LoanAnimation } from '../../shared/pieces'
import { clearPersonalLoanJourney, setJourneyType } from '../../shared/state'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { Welcome } from '../components/Welcome'
import { fetchPopulateCustomer } from '../state'

/** Resets the application, then shows the saved offer, the welcome page or a rejection. */
export default function LoansWelcome({ route, navigation }: ScreenProps<typeof ROUTE_LOANS_WELCOME>) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const { journeyType } = route.params
  const [isRestarted, setIsRestarted] = useState(false)

  useOnMount(() => {
    dispatch(setJourneyTypeValue(JourneyType.LOANS))
    dispatch(clearPersonalLoanJourney())
    if (journeyType) dispatch(setJourneyType(journeyType))
  })

  const savedApplication = useRead(fetchPopulateCustomer, undefined, {
    onSuccess: ({ resume, uaeftsAppStatus }) => {
      const isDeclined = uaeftsAppStatus === UAEFTS_APP_STATUS.UAEFTS_DECLINE
      if (!isDeclined && (resume || uaeftsAppStatus !== UAEFTS_APP_STATUS.UAEFTS_PENDING)) return
      const texts = isDeclined ? 'uaeftsScenerios.decline' : 'uaeftsScenerios.pending'
      const of = (part: 'heading' | 'p1' | 'p2' | 'p3') => lt(`${texts}.${part}`)
      reject({
        heading: of('heading'),
        p1: of('p1'),
        p2: of('p2'),
        p3: of('p3'),
        variant: isDeclined ? 'error' : 'inProgress',
      })
    },
    onError: () =>
      reject({
        heading: lt('errorDropOff.title'),
        p1: lt('errorDropOff.irisAppError.title'),
        p2: isAssessed(journeyType) ? lt('errorDropOff.irisAppError.description') : undefined,
      }),
  })

  const { response } = savedApplication
  const leave = () => {
    navigation.goBack()
    dispatch(clearPersonalLoanJourney())
  }
  if (!response) return <WaitingPage state={savedApplication} />
  if (response.resume && !isRestarted)
    return <SavedOffer expiresOn={response.expiresOn} onBack={leave} onRestart={() => setIsRestarted(true)} />
  return <Welcome onBack={leave} />
}

function SavedOffer({
  expiresOn,
  onBack,
  onRestart,
}: {
  expiresOn?: string
  onBack: () => void
  onRestart: () => void
}) {
  const lt = useLoanTranslation()
  const { resume, waiting } = useResumeOffer()
  return (
    <Page
      title={lt('resumeApplication.resumeJourney')}
      progress={0.1}
      onBack={onBack}
      picture={<LoanAnimation name="resumeLottieConv" />}
      heading={lt('resumeApplication.screenTitle')}
      intro={lt('resumeApplication.title')}
      secondary={{ label: lt('actions.startAgain'), onPress: onRestart }}
      action={{
        label: lt('actions.resumeApplication'),
        onPress: resume,
        loading: waiting,
        analyticsId: loansClickEvents.RESUME_JOURNEY_INITIATED,
      }}
    >
      <ReviewList
        rows={[{ label: lt('resumeApplication.keptUntil'), value: expiresOn && getFormattedDate(expiresOn) }]}
      />
    </Page>
  )
}
