import { translate } from '@/core/i18n/texts'
import { ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN } from '@/core/navigation/routeNames'

/** The button of a message that leads to the subscription. */
export const backToEstatements = () =>
  ({
    navTo: ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN,
    btnText: translate('estatements.backToEstatementsCta'),
  }) as const
