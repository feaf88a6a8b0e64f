import { useDispatch } from 'react-redux'
import { ErrorState, ListRow, Loader, Page, PageHeading, Section, successFloatingMessage } from '@/core/components'
import { CardIcon, PasswordIcon, RepeatIcon, ShieldIcon, TargetIcon, TasksIcon } from '@/core/components/icons/drawings'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_PIMCHILD_ETB_ONBOARDING_FEATURES,
  ROUTE_PIMCHILD_ETB_ONBOARDING_WELCOME,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { STAMP } from '@/core/utils/pictureUrl'
import { EtbChildOnboardingErrorCodes } from '@/features/identity/shared/errorCodes'
import { ozaPimAccounts } from '@/features/products/holdings/state'
import { isAllowedToFetchOzaPimAccounts } from '@/features/products/shared/productUtilities'
import { pimUpdateNotInterested } from '../offer/state'
import { CHILD_PICTURES } from '../pictures'
import ChildOnboardingErrorScreen from './ChildOnboardingErrorScreen'

const getPimFeatures = (text: TextsOf<'codes.oza.pim.etbChildOnboarding.pimFeatures'>) =>
  [CardIcon, RepeatIcon, TasksIcon, PasswordIcon, TargetIcon, ShieldIcon].map((Drawing, at) => ({
    icon: <Drawing />,
    title: text(`features.${at + 1}`),
  }))

export default function ChildOnboardingFeaturesScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_ETB_ONBOARDING_FEATURES>) {
  const text = useTexts('codes.oza.pim.etbChildOnboarding.pimFeatures')
  const dispatch = useDispatch()
  const isLinked = Boolean(route.params.targetRoute)
  const mayFetch = isAllowedToFetchOzaPimAccounts(useEntitlement().restrictedActions)
  const eligibility = useRead(ozaPimAccounts, undefined, { skip: !isLinked || !mayFetch })
  const offer = useAppSelector((state) => state.offersDashboard.notInterested.fetch.response)
  const declining = useOrder(pimUpdateNotInterested, {
    onSuccess: () => {
      successFloatingMessage(dispatch, text('declined'))
      finishJourney()
    },
    onLost: showRepeatable,
  })

  const start = () => {
    navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_WELCOME)
    navigation.setParams({ targetRoute: undefined })
  }

  if (eligibility.loading || eligibility.error)
    return (
      <Page title={text('header')}>{eligibility.error ? <ErrorState onRetry={eligibility.retry} /> : <Loader />}</Page>
    )
  if (isLinked && !eligibility.response?.ozaPimEligible)
    return (
      <ChildOnboardingErrorScreen
        route={{ params: { errorCode: EtbChildOnboardingErrorCodes.E_OZA_PIM_ELIGIBILITY_CHECK } }}
      />
    )
  return (
    <Page
      title={text('header')}
      progress={0.1}
      action={{ label: text('button'), analyticsId: 'Next', onPress: start, disabled: declining.waiting }}
      secondary={
        Boolean(offer && !offer.data) && {
          label: text('notInterested'),
          onPress: () => declining.send(),
          loading: declining.waiting,
        }
      }
    >
      <SegmentPicture path={`${CHILD_PICTURES}/features/{segment}/hold-pim-card.svg${STAMP}`} height={120} />
      <PageHeading heading={text('title')} intro={text('subTitle')} />
      <Section gap="none">
        {getPimFeatures(text).map((row) => (
          <ListRow key={row.title} {...row} />
        ))}
      </Section>
    </Page>
  )
}
