import { translate } from '@/core/i18n/texts'
import { ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN } from '@/core/navigation/routeNames'

/** The button of a message that leads to an account's requests. */
export const lookInRequests = (accountNumber: string) =>
  ({
    navTo: ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN,
    navData: { productDetails: { accountNumber } },
    btnText: translate('cardlessCash.backToCardlessCashRequests'),
  }) as const
