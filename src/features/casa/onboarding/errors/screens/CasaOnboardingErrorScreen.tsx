/*
 * Shows the onboarding error page described by its route params and logs that it was opened.
 * Missing texts and analytics fields get generic defaults here, so callers may pass as little as
 * they like. The button follows the first way on that is set, while the header arrow goes back one
 * screen regardless of it.
 */
import { useTranslation } from 'react-i18next'
import type { EventData } from '@/core/analytics/types'
import { useCasaJourneyAnalytics } from '@/core/analytics/useCasaJourneyAnalytics'
import { ContactUs, ContactUsTypes, ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { ROUTE_CASA_ONBOARDING_ERROR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { backToHomeScreen, openRegistration, setNavStackWitIndex } from '../../navigation'

export default function CasaOnboardingErrorScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_ONBOARDING_ERROR>) {
  const { t } = useTranslation()
  const { errorMessage, errorDetails, buttonLabel, hideLeft, onClick, goBack, register, navStack, navigationLabel } =
    route.params
  const {
    JourneySection = 'ErrorPage',
    ScreenName = 'LoadingError',
    EventError = 'Error',
    EventErrorType,
    eventName,
  } = route.params.analyticsInfo ?? {}
  const { logAnalyticEvents } = useCasaJourneyAnalytics(JourneySection, ScreenName)
  // Uses || so that an empty text falls back as well. The resolved text is both shown and logged.
  const details = errorDetails || t('codes.casa.onboarding.errors.genericErrorDetails')

  // A given eventName is used as it stands, without the word. Otherwise the name is composed:
  // section 'Identity', event 'Error' and word 'TryAgain' give CASA_Identity_Error_TryAgain.
  const log = (word: string, parameters?: EventData) =>
    logAnalyticEvents({ gaEventName: eventName || `CASA_${JourneySection}_${EventError}_${word}` }, parameters)
  useOnMount(() => log(EventErrorType || 'PageLoaded', { errorMessage: details }))

  const back = (word: string) => {
    log(word)
    navigation.goBack()
  }
  // The order matters: getCommonError sets navStack on every result, so goBack and register would
  // never take effect if they were tested after it.
  const goOn = () => {
    if (onClick) return onClick()
    if (goBack) return back('TryAgain')
    if (register) return openRegistration()
    if (!navStack) return navigationLabel ? navigation.navigate(navigationLabel, undefined) : backToHomeScreen()
    log('GoBackToHomeScreen')
    setNavStackWitIndex(navStack)
  }

  // The contact options are left out when the button goes back, since the customer can then try
  // again.
  return (
    <ResultPage
      variant="warning"
      header={<PageHeader onBack={!hideLeft && (() => back('GoBack'))} />}
      title={errorMessage || t('codes.casa.onboarding.errors.genericErrorMessage')}
      text={details}
      action={{ label: buttonLabel || t('codes.casa.onboarding.errors.genericButtonText'), onPress: goOn }}
    >
      {!goBack && <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />}
    </ResultPage>
  )
}
