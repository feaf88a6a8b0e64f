import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ListRow, Page, ProductStatus, successFloatingMessage } from '@/core/components'
import { HelpIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  NAVIGATOR_CARD_PIN_RESET,
  ROUTE_CARD_ACTIVATION,
  ROUTE_CARD_BLOCKING,
  type ROUTE_CARD_CONTROL,
  ROUTE_CARD_FAQ,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import { faqData } from '@/features/products/cards/faqs/faqData'
import { cards } from '@/features/products/holdings/state'
import { useCardWalletApp } from '../../activation/walletApp'
import { CardItem } from '../../shared/CardItems'
import { type AnyCard, bodyOf, refOf } from '../../shared/card'
import { useListedCard, useViewedCard } from '../../shared/hooks'
import { ControlTiles } from '../components/ControlTiles'
import { BlockControls, LimitRows } from '../components/sections'
import { lacksControls, statusAfterLock, tilesOf } from '../rules'
import { temporaryLockInit } from '../state'

export default function CardControlLanding({ navigation, route }: ScreenProps<typeof ROUTE_CARD_CONTROL>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const text = useSegmentTexts('productCreditCard.creditCards.cardControl')
  const viewed = useViewedCard()
  const openCardWalletApp = useCardWalletApp()
  /** The new status, after the card was locked or unlocked on this page. */
  const [status, setStatus] = useState<string>()
  const { cardDetails } = route.params
  // `viewed` is refetched after every change, while the route's `cardDetails` stay as they were.
  const opened = { ...cardDetails, ...(viewed?.encryptedCardNumber === cardDetails.encryptedCardNumber && viewed) }
  const [before] = useState(opened.cardStatus)
  // If the card was locked or unlocked on an earlier visit, the page below may still be refetching its status.
  const isReloading = useAppSelector(
    ({ products, creditCards }) =>
      products.card.loading && creditCards.maintenance.cardTemporaryLock.temporaryLockInit.response !== null,
  )
  // The bank may have blocked the card meanwhile. Otherwise the status stays: "Lock" must not become "Unlock" under the
  // customer's finger.
  useRefetchStored(cards, undefined, { isFresh: true })
  const isBlocked = useListedCard(cardDetails.encryptedCardNumber)?.cardStatus === ProductStatus.BLOCKED
  const current = status ?? (isReloading ? undefined : opened.cardStatus)
  const card: AnyCard = { ...opened, cardStatus: isBlocked ? ProductStatus.BLOCKED : current }
  const ref = refOf(card)
  const isLocked = card.cardStatus === ProductStatus.TEMPORARY_LOCKED

  const lock = useOrder(temporaryLockInit, {
    onSuccess: ({ cardStatus }, { temporaryLock }) => {
      setStatus(cardStatus ?? statusAfterLock(temporaryLock, before))
      successFloatingMessage(dispatch, text(temporaryLock ? 'locked' : 'unlocked'))
    },
    // The status may have changed on another phone. The page below refetches it.
    onError: (_, { tell }) => {
      navigation.goBack()
      tell()
    },
  })
  const actions = {
    LOCK_CARD: () => lock.send({ ...bodyOf(ref), temporaryLock: !isLocked }),
    RESET_PIN: () => navigation.navigate(NAVIGATOR_CARD_PIN_RESET, ref),
    BLOCK_REPLACE: () => navigation.navigate(ROUTE_CARD_BLOCKING, ref),
    ACTIVATE: () => navigation.navigate(ROUTE_CARD_ACTIVATION, { cardDetails: card }),
    ADD_TO_WALLET: openCardWalletApp,
  }
  return (
    <Page title={text('pageTitle')}>
      <CardItem item={card} />
      <ControlTiles tiles={tilesOf(card)} isLocked={isLocked} isLocking={lock.waiting} actions={actions} />
      <BlockControls card={card} />
      {!lacksControls(card) && <LimitRows card={card} />}
      {card.cardStatus === ProductStatus.DIGITALLY_ACTIVE && (
        <ListRow
          icon={<HelpIcon />}
          title={text('faqTitle')}
          onPress={() => navigation.navigate(ROUTE_CARD_FAQ, { faqData: faqData(t) })}
        />
      )}
    </Page>
  )
}
