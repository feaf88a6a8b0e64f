import { translate } from '@/core/i18n/texts'
import {
  ROUTE_CARD_BEPP_CARD_SELECTION,
  ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS,
} from '@/core/navigation/routeNames'
import type { Target } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { pictureUrl } from '@/core/utils/pictureUrl'
import type { DealAmountResponse } from '@/features/cards/deals/state'

type CardOffer = { title: string; desc: string; image: string; ctaLabel: string; target: Target }

/** The bank's offers for the remaining credit, with the bank's own texts. */
export function cardOffers(amounts: DealAmountResponse | null, allowsConversion: boolean): CardOffer[] {
  if (!amounts) return []
  const { ecOfferText, btOfferText, beppOfferText } = amounts
  const { showEasyCashOnDashboard = true, showBalanceTransferOnDashboard = true } = amounts
  const { showBalanceBeppOnDashboard = true } = amounts
  const offers: (Partial<CardOffer> | false)[] = [
    showEasyCashOnDashboard && {
      title: translate('dashboard.cardOffers.easyCash'),
      desc: ecOfferText,
      image: pictureUrl('cards/mobile/instant-cash/easy_cash@3x.png'),
      ctaLabel: translate('dashboard.cardOffers.getCash'),
      target: { route: ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS },
    },
    showBalanceTransferOnDashboard && {
      title: translate('dashboard.cardOffers.balanceTransfer'),
      desc: btOfferText,
      image: pictureUrl('cards/mobile/instant-cash/balance_transfer@3x.png'),
      ctaLabel: translate('dashboard.cardOffers.getCash'),
      target: linkTo(ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS, { bt: true }),
    },
    showBalanceBeppOnDashboard &&
      allowsConversion && {
        title: translate('dashboard.cardOffers.balanceConversion'),
        desc: beppOfferText,
        image: pictureUrl('cards/mobile/instant-cash/bepp-banner.png'),
        ctaLabel: translate('dashboard.cardOffers.convert'),
        target: { route: ROUTE_CARD_BEPP_CARD_SELECTION },
      },
  ]
  return offers.filter((offer): offer is CardOffer => offer !== false && Boolean(offer.desc))
}
