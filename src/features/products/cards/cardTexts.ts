import type { ComponentType } from 'react'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { BlockedIcon, LockIcon } from '@/core/components/icons/drawings'
import { ProductStatus } from '@/core/components/products/productTypes'
import type { Translate } from '@/core/i18n/textKeys'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { maskNumber } from '@/core/utils/masks'
import { owedOrCredit } from '../holdings/cardStates'
import type { CardDetails, TransactionFilter } from '../shared/types'

export const getTabTitles = (t: Translate) => ({
  left: {
    label: t('products.cards.yourTransactions'),
    eventName: ClickEventCodes.CREDITCARD_TRANSACTIONS_TAB_CLICKED,
  },
  right: { label: t('products.cards.yourCard'), eventName: ClickEventCodes.CREDITCARD_DETAILS_TAB_CLICKED },
})

/** The labels for a card's number, type and usage. A supplementary card uses the limit of its primary card. */
export function getLabels(t: Translate, card: CardDetails) {
  const isSupplementary = card.cardType === 'S'
  const { isCredit, amount } = owedOrCredit(isSupplementary ? card.utilisedLimit : card.outstandingBalance)
  const usedLabel = isCredit ? 'inCredit' : isSupplementary ? 'utilisedLimit' : 'outstandingBalance'
  return {
    cardNo: maskNumber(card.cardNo),
    cardTypeValue: t(isSupplementary ? 'global.supplementary' : 'global.primary'),
    creditLimitLabel: t(isSupplementary ? 'products.cards.availableCreditLimit' : 'products.cards.totalCreditLimit'),
    utilisedLimitLabel: t(`products.cards.${usedLabel}`),
    utilisedLimitValue: getCurrencyFormattedString(amount, card.currency),
  }
}

/** The overlay on the picture of a card that can't be used. */
export const getCardLockInfo = (
  t: Translate,
  status: string | undefined,
): { status: string; icon: ComponentType<DrawingProps> } =>
  status === ProductStatus.BLOCKED
    ? { status: t('products.cards.cardBlocked'), icon: BlockedIcon }
    : { status: t('products.cards.cardLocked'), icon: LockIcon }

export const CardTransactionFilterTypes = { ALL: 'all', EPP: 'epp' } as const

/** The filter chips above a card's transactions: all, or those repaid in instalments. */
export const cardTransactionFilters = (t: Translate): TransactionFilter[] => [
  { key: CardTransactionFilterTypes.ALL, text: t('products.cards.allTransactions') },
  {
    key: CardTransactionFilterTypes.EPP,
    text: t('products.cards.inInstalments'),
    filterByField: 'isEpp',
    filterByValue: true,
  },
]
