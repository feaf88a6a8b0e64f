import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { MarketingBanner, Permission, ProductStatus } from '@/core/components'
import { ROUTE_CARD_BEPP_CARD_SELECTION } from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { BEPPActions } from '@/features/cards/bepp/state'
import { creditLeft, getCreditCardDealAmountClear, getCreditCardDealAmountRequest } from '@/features/cards/deals/state'
import { useCards } from '@/features/products/holdings/useProductSummary'
import { cardOffers } from '../cardOffers'
import type { HomeWidgetProps } from '../types'

/** Offers for the credit left on the cards. */
export const CardsMarketingBanner = (props: HomeWidgetProps) => (
  <Permission restrictKeys={[ActionKeys.CARDS_VIEW]}>
    <CardOffers {...props} />
  </Permission>
)

function CardOffers({ navigation }: HomeWidgetProps) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const { isActionRestricted } = useEntitlement()
  const { cardProducts, cardSummary } = useCards()
  const { loading, response, error } = useAppSelector(
    (state) => state.creditCards.maintenance.bookDeals.bookADealAmount,
  )
  const known = useLast(response)
  const hasActiveCard = cardProducts.some(({ cardStatus }) => cardStatus === ProductStatus.ACTIVE)
  const isWanted = isFocused && hasActiveCard && !isActionRestricted(ActionKeys.CARDS_DEALS_VIEW)
  const availableCredit = creditLeft(cardSummary)

  // Every response creates a new array, usually with the same cards.
  const content = cardProducts.map(({ encryptedCardNumber, cardStatus }) => encryptedCardNumber + cardStatus).join()

  useEffect(() => {
    if (!isWanted) return
    // The last response may be from an earlier visit, and the credit may have been spent since.
    dispatch(getCreditCardDealAmountClear())
    dispatch(getCreditCardDealAmountRequest({ availableCredit, handleInlineError: true }))
  }, [isWanted, availableCredit, content, dispatch])

  const offers = cardOffers(
    error || !hasActiveCard ? null : loading ? known : response,
    !isActionRestricted(ActionKeys.CARDS_BEPP_ENTRY_TILE),
  )
  const items = offers.map(({ target, ...offer }) => ({
    ...offer,
    ctaClickHandler: () => {
      if (target.route === ROUTE_CARD_BEPP_CARD_SELECTION) dispatch(BEPPActions.beppEnquiryClear())
      navigation.navigate(target.route, target.params)
    },
  }))
  return <MarketingBanner loading={isWanted && !known && !error} items={items} />
}
