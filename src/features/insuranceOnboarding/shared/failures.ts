import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import { translate } from '@/core/i18n/texts'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_ONBOARDING_ERROR } from '@/core/navigation/routeNames'
import type { RouteName } from '@/core/navigation/screenProps'
import './texts'

/**
 * Where to look when the answer to a change of a quotation was lost: the saved ones of its kind. Its price and its id may
 * no longer be those on the screen, and the insurer debits its own.
 */
export const lookInQuotes = (navTo: RouteName): MessageScreenInfo => ({
  navTo,
  btnText: translate('codes.insuranceOnboarding.journeys.retrieveQuote'),
})

export const showInsuranceError = () => navigate(ROUTE_INSURANCE_ONBOARDING_ERROR)

/** The handlers of a step whose every failure ends on the error page. */
export const failingToErrorPage = { onError: showInsuranceError, onLost: showInsuranceError }
