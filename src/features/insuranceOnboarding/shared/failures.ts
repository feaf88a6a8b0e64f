import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import { translate } from '@/core/i18n/texts'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_ONBOARDING_ERROR } from '@/core/navigation/routeNames'
import type { RouteName } from '@/core/navigation/screenProps'
import './texts'

/**
 * The message for a lost change of a quotation leads to the saved quotations. The price and the id on the screen may be
 * outdated, and the insurer debits the new price.
 */
export const lookInQuotes = (navTo: RouteName): MessageScreenInfo => ({
  navTo,
  btnText: translate('codes.insuranceOnboarding.journeys.retrieveQuote'),
})

export const showInsuranceError = () => navigate(ROUTE_INSURANCE_ONBOARDING_ERROR)

/** For a step that shows the error page after any failure. */
export const failingToErrorPage = { onError: showInsuranceError, onLost: showInsuranceError }
