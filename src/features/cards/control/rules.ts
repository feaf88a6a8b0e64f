import { ProductStatus } from '@/core/components/products/productTypes'
import type { KeyIn } from '@/core/i18n/textKeys'
import type { Amount } from '@/core/utils/amounts'
import { entriesOf } from '@/core/utils/records'
import type { CardDetails } from '@/features/products/shared/types'
import type { AnyCard } from '../shared/card'
import type { Blockable, Continent, LimitControls } from './state'

export type CardControlOption =
  'LOCK_CARD' | 'RESET_PIN' | 'BLOCK_REPLACE' | 'ACTIVATE' | 'ADD_TO_WALLET' | 'MORE_OPTIONS'
export type Tile = { key: CardControlOption; disable: boolean }

/** Products that are replaced only at a branch. */
const NOT_REPLACED = ['VMCORP', 'VMPREPAID']

const { ACTIVE, TEMPORARY_LOCKED, BLOCKED, PENDING_ACTIVATION, DIGITALLY_ACTIVE } = ProductStatus

/** The actions that a card's current status allows. */
export function tilesOf({ cardStatus, assetCode = '', cardDeliveryStatus = '' }: AnyCard): Tile[] {
  const tile = (key: CardControlOption, disable = cardStatus === BLOCKED): Tile => ({ key, disable })
  const replace = tile('BLOCK_REPLACE', cardStatus === BLOCKED || NOT_REPLACED.includes(assetCode))
  if (cardStatus === PENDING_ACTIVATION)
    return [tile('LOCK_CARD', true), tile('RESET_PIN', true), replace, tile('ACTIVATE')]
  const canLock = [ACTIVE, TEMPORARY_LOCKED, DIGITALLY_ACTIVE].some((status) => status === cardStatus)
  const hasArrived = cardStatus === DIGITALLY_ACTIVE && /^(y|yes)$/i.test(cardDeliveryStatus)
  return [
    tile('LOCK_CARD', !canLock),
    tile('RESET_PIN'),
    ...(hasArrived ? [tile('ACTIVATE')] : []),
    replace,
    tile('ADD_TO_WALLET'),
  ]
}

/** The status after locking or unlocking, if the response has none. Unlocking restores the previous one, if known. */
export function statusAfterLock(isLocked: boolean, before?: string) {
  if (isLocked) return TEMPORARY_LOCKED
  return before && before !== TEMPORARY_LOCKED ? before : ACTIVE
}

export const lacksControls = ({ cardStatus }: AnyCard) => cardStatus === BLOCKED || cardStatus === PENDING_ACTIVATION

export const blockedOf = (list: readonly Blockable[]) =>
  list.filter(({ blocked }) => blocked === true).map(({ code }) => code)
export const countriesOf = (continents: readonly Continent[]) =>
  continents.flatMap(({ countries = [] }) => countries.filter(({ code }) => code))

/** Maps each limit to its field at the bank and to its text keys. */
export const limitControls = {
  TRANSACTION_LIMIT: {
    field: 'tranAmount',
    label: 'transactionLimitInputLabel',
    info: 'transactionLimitInfoBoxLabel',
    saved: 'transactionLimitSuccessMessage',
  },
  DAILY_LIMIT: {
    field: 'dailyTranAmount',
    label: 'dailyLimitInputLabel',
    info: 'dailyLimitInfoBoxLabel',
    saved: 'dailyLimitSuccessMessage',
  },
  NUMBER_TRANSACTIONS: {
    field: 'dailyTranCount',
    label: 'noOfTransactionPerDayInputLabel',
    info: '',
    saved: 'numberTransactionSuccessMessage',
  },
  CARD_LIMIT: {
    field: 'totalCreditLimit',
    label: 'cardLimitInputLabel',
    info: 'cardLimitLimitInfoBoxLabel',
    saved: 'cardLimitSuccessMessage',
  },
  CASH_LIMIT: {
    field: 'cashLimit',
    label: 'cashLimitInputLabel',
    info: 'cashLimitInfoBoxLabel',
    saved: 'cashLimitSuccessMessage',
  },
} as const
export type LimitControlsType = keyof typeof limitControls
export type Limits = LimitControls & Pick<CardDetails, 'totalCreditLimit' | 'cashLimit'>

/** All limits that were changed by saving one. The bank may have lowered others, too. */
export function savedLimits(type: LimitControlsType, value: number, before: Limits, after: LimitControls = {}) {
  const answered: Limits = after
  const others = entriesOf(limitControls).flatMap(([other, { field, saved }]) => {
    const now = answered[field]
    const isChanged = other !== type && now !== undefined && Number(now) !== Number(before[field] ?? now)
    return isChanged ? [{ key: saved, field, limit: now }] : []
  })
  const { field, saved } = limitControls[type]
  return [{ key: saved, field, limit: answered[field] ?? value }, ...others]
}

/** A supplementary card has a share of these limits of its primary card. */
export const isShare = (type: LimitControlsType) => type === 'CARD_LIMIT' || type === 'CASH_LIMIT'

export function primaryOf(encryptedCardNumber: string, all: readonly AnyCard[]) {
  const find = (number?: string) => all.find((card) => card.encryptedCardNumber === number)
  return find(find(encryptedCardNumber)?.encryptedPrimaryCard)
}

/** The text key of the error, and the bound that it mentions. Undefined if the limit is valid. */
export function limitProblem(type: LimitControlsType, value: number, { dailyTranAmount }: Limits, primary?: AnyCard) {
  const above = (bound: Amount, key: KeyIn<'productCreditCard.creditCards.limitControl'>) =>
    value > Number(bound) ? { key, bound } : undefined
  switch (type) {
    case 'TRANSACTION_LIMIT':
      return above(dailyTranAmount, 'transBelowDailyLimitInputError') ?? above(999_999, 'transLimitInputError')
    case 'NUMBER_TRANSACTIONS':
      return above(100, 'numberTransactionsInputError')
    case 'CARD_LIMIT':
      return above(primary ? primary.totalCreditLimit : 0, 'cardLimitInputError')
    case 'CASH_LIMIT':
      return above(primary ? primary.cashLimit : 0, 'cashLimitInputError')
    default:
      return undefined
  }
}
