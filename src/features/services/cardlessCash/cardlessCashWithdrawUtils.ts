import { finishJourney, navigate } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_ATM_LOCATOR,
  ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN,
  ROUTE_CHARITY_SUCCESS,
} from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import type { Translate } from '@/core/i18n/textKeys'

type Withdrawal = { referenceNumber?: string; currency: string; amountValue: number; accountNumber: string }

/** Ends the journey on a result page that is shared with donations. */
export const handleSuccessNavigation = (
  t: Translate,
  { referenceNumber, currency, amountValue, accountNumber }: Withdrawal,
) =>
  finishJourney(ROUTE_CHARITY_SUCCESS, {
    transferInfo: {
      transactionId: referenceNumber,
      thankyouMessage: t('cardlessCash.cardlessCashCodeSent'),
      thankyouDetail: t('cardlessCash.beforeMidnight'),
      toMessage: t('cardlessCash.toWithdraw'),
      toSentDetails: getCurrencyFormattedString(amountValue, currency),
      extraInfo: {
        info: t('cardlessCash.findTheClosestATM'),
        details: t('cardlessCash.useATMLocator'),
        restrictKeys: [ActionKeys.SERVICES_ATMBRANCHLOCATOR_VIEW],
        onSelect: () => navigate(NAVIGATOR_ATM_LOCATOR),
      },
      primaryBtnLabel: t('cardlessCash.backToCardlessCashRequests'),
      primaryBtnPress: () =>
        finishJourney(ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN, { productDetails: { accountNumber } }),
    },
  })
