/*
 * Shows one credit card with its summary and actions above two tabs, the transactions and the card
 * itself. The card passed by the route is first swapped for its entry in the current list, then
 * useOpenedProduct adds what is known from its details, and that result feeds each section. The
 * conversion sheet wraps the page and hands down a function that draws the offer under a purchase;
 * a finished conversion comes back as a changed refreshList.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AppTitledHeader, ProductType, Spacer } from '@/core/components'
import { ROUTE_CARD_INFO_VIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { EndedProduct } from '../../page/components/EndedProduct'
import { AwaitedActionRow } from '../../page/components/ProductActionRow'
import { ProductWithTransactions } from '../../page/components/ProductWithTransactions'
import { useOpenedProduct } from '../../page/useOpenedProduct'
import type { CardProduct } from '../../holdings/types'
import { useCards } from '../../holdings/useProductSummary'
import { EppConversionSheet } from '../../instalments/components/EppConversionSheet'
import { ACTION_OPTIONS, type ActionKey } from '../../shared/productActions'
import type { Transaction } from '../../shared/types'
import { ProductSummaryByType } from '../../summary/components/ProductSummaryByType'
import { isCredit } from '../../transactions/transactionQuery'
import { cardTransactionFilters, getTabTitles } from '../cardTexts'
import { YourCard } from '../components/YourCard'

type Props = ScreenProps<typeof ROUTE_CARD_INFO_VIEW>

const productType = ProductType.CreditCard

/** Already shown on the second tab. */
const shownHere: ActionKey[] = [ACTION_OPTIONS.CARD_DETAILS]

/** Any purchase that the bank doesn't exclude. Whether there are plans for it is known only once they are fetched. */
const canBeSplit = (transaction: Transaction) =>
  !isCredit(transaction) && !transaction.isEpp && transaction.isEppEligible !== false

/**
 * Stands in when the route brings no card, with the same identity on each render.
 */
const noCard: Partial<CardProduct> = {}

/** The card from the current list. An order may change fields that the card's details don't include. */
function useListedCard(opened: Partial<CardProduct>) {
  // Without the check for a number below, an opened card that has none would match any listed card
  // that also lacks one. If nothing matches, the opened card is used as it came.
  const number = opened.encryptedCardNumber
  return useCards().cardProducts.find((one) => number && one.encryptedCardNumber === number) ?? opened
}

/** A credit card: its picture, limits, payments and purchases. */
export default function CardInfoView({ navigation, route }: Props) {
  const { t } = useTranslation()
  // Journeys that start here return to this route without parameters.
  const [{ productDetails: opened = noCard, productSubType }] = useState(() => route.params ?? {})
  // Looked up on each render, unlike the route's parameters, which are kept from the first one. So
  // changes to the list reach the page.
  const product = useListedCard(opened)
  const {
    isGone,
    details,
    known: card,
    balanceChanges,
    title,
    error,
    retry,
  } = useOpenedProduct(navigation, productType, product)
  // Added to balanceChanges for refreshList: with 2 balance changes, the first conversion moves
  // the sum from 2 to 3. The list sees a new value though the balance count stayed the same.
  const [conversions, setConversions] = useState(0)
  const { left, right } = getTabTitles(t)
  // Shared by the page and its sections, so that they agree on the product type and navigation.
  const page = { productType, productSubType, navigation }
  // Has to stay after all the hooks above, as isGone may change between renders.
  if (isGone) return <EndedProduct title={title} />
  return (
    <EppConversionSheet card={card} onConverted={() => setConversions(conversions + 1)}>
      {(offer) => (
        <ProductWithTransactions
          {...page}
          productDetails={card}
          header={<AppTitledHeader hideRight title={title} handleLeft={() => navigation.goBack()} />}
          summary={
            <>
              <ProductSummaryByType {...page} product={card} />
              <AwaitedActionRow {...page} details={details} error={error} retry={retry} without={shownHere} />
              <Spacer size="xs" />
            </>
          }
          tabs={[left, right]}
          details={<YourCard {...page} card={card} isAwaited={!details && !error} />}
          filters={cardTransactionFilters(t)}
          refreshList={conversions + balanceChanges}
          renderExtra={(transaction) => (canBeSplit(transaction) ? offer(transaction) : null)}
        />
      )}
    </EppConversionSheet>
  )
}
