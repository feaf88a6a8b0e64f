import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { AdjustEventCodes, AdjustVelmoraEventCodes } from '@/core/analytics/attribution'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { useCasaJourneyAnalytics } from '@/core/analytics/useCasaJourneyAnalytics'
import { Button } from '@/core/components/buttons/Button'
import { Link } from '@/core/components/links/Link'
import { LogoLoader } from '@/core/components/loaders/LogoLoader'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Heading } from '@/core/components/titles/Heading'
import { handleSlideDeeplink } from '@/core/navigation/linking'
import {
  NAVIGATOR_ACCOUNT_ONBOARDING,
  ROUTE_CARD_AUTH,
  ROUTE_CASA_ONBOARDING_CAROUSAL,
  ROUTE_LOGIN_SETUP_USERNAME,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useMaintenance } from '@/core/session/maintenance'
import { useKeyedState } from '@/core/state/useKeyedState'
import { lazyFrameComponent } from '@/core/utils/lazyComponent'
import { isOzaApp } from '@/core/utils/segments'
import { clearExistingUserDetails } from '../../registration/state'
import { GroundPage } from '../../shared/GroundPage'
import { PreLoginHeader } from '../components/PreLoginHeader'
import { leadsToScreen } from '../links'
import { type Slide, slidesOfThisApp, useFetchLoginData } from '../loginData'
import { useApplyNow } from '../useApplyNow'

type Way = Pick<Slide, 'event' | 'route'>

/** Opens a first account when no slide offers it. */
const APPLY: Way = { event: 'casa', route: `Prelogin/${ROUTE_CASA_ONBOARDING_CAROUSAL}` }

/** Milliseconds after which the page is usable without a response to the maintenance check. */
const TIMEOUT = 3000

function Intro() {
  const { t } = useTranslation()
  return (
    <View style={{ flexGrow: 1, justifyContent: 'center' }}>
      <Heading variant="heading2" align="center">
        {t('prelaunch.intro')}
      </Heading>
    </View>
  )
}

const SlideCarousel = lazyFrameComponent(
  () => import('../components/SlideCarousel').then((module) => module.SlideCarousel),
  Intro,
)

/** The first screen on a new phone. */
export default function WelcomeScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const { maintenanceLoading } = useMaintenance()
  const [isWaiting, setWaiting] = useKeyedState(true, maintenanceLoading)
  useEffect(() => {
    const timer = setTimeout(() => setWaiting(false), TIMEOUT)
    return () => clearTimeout(timer)
  }, [maintenanceLoading, setWaiting])
  const { logAnalyticEvents } = useCasaJourneyAnalytics('Welcome', 'LandingPage')
  const { applyDigitally, reportApplyNow } = useApplyNow(navigation)
  const slides = slidesOfThisApp(useFetchLoginData().data)

  const linkOf = ({ event, route = '' }: Way) => (event === 'casa' && isOzaApp() ? NAVIGATOR_ACCOUNT_ONBOARDING : route)

  useOnMount(() =>
    logAnalyticEvents({
      adjustEventName: AdjustEventCodes.ZHome_screen_open,
      adjustVelmoraEventName: AdjustVelmoraEventCodes.Step_1_Welcome_Page,
      gaEventName: 'CASA_Welcome_LandingPage_Loaded',
    }),
  )

  const openSlide = ({ event, route = '' }: Way) => {
    if (event === 'casa') {
      if (isOzaApp()) return applyDigitally()
      reportApplyNow()
    }
    handleSlideDeeplink({ url: route, navigation })
  }

  const signIn = () => {
    logAnalyticEvents({ gaEventName: 'CASA_Welcome_LandingPage_VelmoraCustomer' })
    dispatch(clearExistingUserDetails())
    navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME)
  }

  return (
    <>
      <GroundPage
        header={<PreLoginHeader navigation={navigation} />}
        footer={
          <>
            <Spacer size="md" />
            <Button analyticsId={ClickEventCodes.PRELOGIN_VELMORA_CUSTOMER} onPress={signIn}>
              {t('prelaunch.signIn')}
            </Button>
            <Spacer size="md" />
            <Link
              center
              text={t('signup.headerText')}
              analyticsId={ClickEventCodes.USER_SIGN_UP}
              onPress={() => navigation.navigate(ROUTE_CARD_AUTH)}
            />
          </>
        }
      >
        {slides.length ? (
          <SlideCarousel data={slides} onItemClicked={openSlide} isOpen={(slide) => leadsToScreen(linkOf(slide))} />
        ) : (
          <>
            <Intro />
            <Button transparent onPress={() => openSlide(APPLY)}>
              {t('prelaunch.openAccount')}
            </Button>
          </>
        )}
      </GroundPage>
      {isFocused && maintenanceLoading && isWaiting && <LogoLoader />}
    </>
  )
}
