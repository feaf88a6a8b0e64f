import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import {
  FailedState,
  InfoMessageRow,
  ListRow,
  Loader,
  Page,
  PageHeading,
  Section,
  Sheet,
  successFloatingMessage,
} from '@/core/components'
import {
  CardIcon,
  FaceIdIcon,
  IdCardIcon,
  PasswordIcon,
  RepeatIcon,
  ShieldIcon,
  SmartphoneIcon,
  TargetIcon,
  TasksIcon,
  WarningIcon,
} from '@/core/components/icons/drawings'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_DOC_VAULT,
  NAVIGATOR_EFRCheck,
  NAVIGATOR_KYC,
  ROUTE_PIMCHILD_ETB_ONBOARDING_CONTACT_INFO,
  type ROUTE_PIMCHILD_ETB_ONBOARDING_FEATURES,
  ROUTE_PIMCHILD_ETB_ONBOARDING_STEPS,
  ROUTE_PIMCHILD_ETB_ONBOARDING_WELCOME,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnVisit } from '@/core/navigation/useOnOpen'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useAsk, useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { STAMP } from '@/core/utils/pictureUrl'
import { Slides } from '@/features/applicant/Slides'
import { type KycStatus, kycExpiry } from '@/features/customerStatus/state'
import { BannerType } from '@/features/dashboard/home/bannerConfigs'
import { ozaPimAccounts } from '@/features/products/holdings/state'
import { clearCustomerDataFromEfr } from '@/features/identity/faceCheck/state'
import { EtbChildOnboardingErrorCodes } from '@/features/identity/shared/errorCodes'
import { isAllowedToFetchOzaPimAccounts } from '@/features/products/productUtilities'
import { getKycErrorData } from '../errors'
import { pimUpdateNotInterested } from '../offer/state'
import { clearAllEtbOnboardingData } from '../state'
import { ChildOnboardingErrorScreen } from './ChildOnboardingErrorScreen'
import '../texts'

const PICTURES = 'oza/AE/mobile/pim/onboarding'
const requiredToStartSteps = [SmartphoneIcon, IdCardIcon, FaceIdIcon]

const getPimFeatures = (text: TextsOf<'codes.oza.pim.etbChildOnboarding.pimFeatures'>) =>
  [CardIcon, RepeatIcon, TasksIcon, PasswordIcon, TargetIcon, ShieldIcon].map((Drawing, at) => ({
    icon: <Drawing />,
    title: text(`features.${at + 1}`),
  }))

const OzaPimWelcome = (text: TextsOf<'codes.oza.pim.etbChildOnboarding.welcome'>) =>
  ['two-mobiles-coin', 'kids-group', 'person-mobiles'].map((name, at) => ({
    mark: <SegmentPicture path={`${PICTURES}/welcomeBenefits/{segment}/${name}.svg${STAMP}`} />,
    title: text(`steps.step${at + 1}.header`),
    text: text(`steps.step${at + 1}.subHeader`),
  }))

export function ChildOnboardingFeaturesScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_ETB_ONBOARDING_FEATURES>) {
  const text = useTexts('codes.oza.pim.etbChildOnboarding.pimFeatures')
  const dispatch = useDispatch()
  const isLinked = Boolean(route.params.targetRoute)
  const mayAsk = isAllowedToFetchOzaPimAccounts(useEntitlement().restrictedActions)
  const eligibility = useRead(ozaPimAccounts, undefined, { skip: !isLinked || !mayAsk })
  const offer = useAppSelector((state) => state.offersDashboard.notInterested.fetch.response)
  const declining = useOrder(pimUpdateNotInterested, {
    onSuccess: () => {
      successFloatingMessage(dispatch, text('declined'))
      finishJourney()
    },
  })

  const start = () => {
    navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_WELCOME)
    navigation.setParams({ targetRoute: undefined })
  }

  if (eligibility.loading || eligibility.error)
    return (
      <Page title={text('header')}>{eligibility.error ? <FailedState onRetry={eligibility.retry} /> : <Loader />}</Page>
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
      <SegmentPicture path={`${PICTURES}/features/{segment}/hold-pim-card.svg${STAMP}`} height={120} />
      <PageHeading heading={text('title')} intro={text('subTitle')} />
      <Section gap="none">
        {getPimFeatures(text).map((row) => (
          <ListRow key={row.title} {...row} />
        ))}
      </Section>
    </Page>
  )
}

/** Every application passes here, and so starts clean. */
export function ChildOnboardingWelcomeScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.pim.etbChildOnboarding.welcome')
  const dispatch = useDispatch()
  const [index, setIndex] = useState(0)
  useOnVisit(() => {
    dispatch(clearAllEtbOnboardingData())
    dispatch(clearCustomerDataFromEfr())
  })
  return (
    <Page
      title={text('header')}
      progress={0.1}
      action={{ label: text('button'), onPress: () => navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_STEPS) }}
    >
      <Slides slides={OzaPimWelcome(text)} index={index} onIndexChange={setIndex} />
    </Page>
  )
}

function update({ expiryType, enableLiveness }: KycStatus) {
  if (expiryType !== BannerType.ID_EXPIRY_BANNER) return finishJourney(NAVIGATOR_KYC)
  finishJourney(enableLiveness ? NAVIGATOR_EFRCheck : NAVIGATOR_DOC_VAULT)
}

export function ChildOnboardingStepsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.etbChildOnboarding.started')
  const [due, setDue] = useState<KycStatus>({})
  const [isTelling, setIsTelling] = useState(false)
  const { send, waiting } = useAsk(kycExpiry, {
    onSuccess: (status) => {
      if (!status.expiryType) return navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_CONTACT_INFO)
      setDue(status)
      setIsTelling(true)
    },
  })
  const expiry = getKycErrorData(due.expiryType, t)
  return (
    <Page
      title={text('header')}
      progress={0.15}
      heading={text('title')}
      intro={text('intro')}
      action={{ label: text('button'), onPress: () => send(), loading: waiting }}
    >
      <Section gap="none">
        {requiredToStartSteps.map((Drawing, at) => (
          <ListRow key={at} icon={<Drawing />} title={text(`steps.${at + 1}`)} />
        ))}
      </Section>
      <Sheet
        visible={isTelling}
        onDismiss={() => setIsTelling(false)}
        icon={<WarningIcon />}
        title={expiry.heading}
        text={expiry.message}
        secondary={{ label: expiry.secondaryCta, onPress: backToDashboard }}
        action={{ label: expiry.primaryCta, onPress: () => update(due) }}
      >
        {expiry.info && <InfoMessageRow infoMessage={expiry.info} />}
      </Sheet>
    </Page>
  )
}
