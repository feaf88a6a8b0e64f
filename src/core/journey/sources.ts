import { ProductStatus } from '@/core/components/products/productTypes'
import { translate } from '@/core/i18n/texts'
import type { Amount } from '@/core/utils/amounts'
import { maskNumber } from '@/core/utils/masks'
import { getCreditCardProductName, getProductName } from '@/core/utils/products'
import './texts'

/** An account or card from any of the bank's lists. */
export type Source = {
  accountNumber?: string
  /** The name of `accountNumber` in the summary of the home. */
  accountNo?: string
  accountNickName?: string
  accountType?: string
  accountDescription?: string
  availableBalance?: Amount
  cardNo?: string
  cardType?: string
  plasticTypeDescription?: string
  availableCreditLimit?: Amount
  currency?: string
  status?: string
}

export const isCardSource = (source: Source) => Boolean(source.cardNo)

/** Identifies a source across responses. The bank sends only the last four digits of a card. */
export const sourceId = (source: Source) =>
  isCardSource(source)
    ? `${source.plasticTypeDescription} ${source.cardNo}`
    : (source.accountNumber ?? source.accountNo ?? '')

/** The source that an earlier step has chosen, updated from the latest list. */
export const newestOf = <Item extends Source>(chosen: Item, sources: readonly Source[] | null | undefined): Item => ({
  ...chosen,
  ...sources?.find((source) => sourceId(source) === sourceId(chosen)),
})

/**
 * Its balance or credit limit. If `currency` is given, undefined for a source in another or an unknown currency, because
 * only the bank knows whether that source has enough.
 */
export function availableOf(source: Source | null | undefined, currency = source?.currency) {
  if (!source || source.currency !== currency) return undefined
  return isCardSource(source) ? source.availableCreditLimit : source.availableBalance
}

/** The name and number of a source, as shown in pickers, reviews and results. */
export function describeSource(source: Source) {
  const { accountNickName, accountType, accountDescription } = source
  return isCardSource(source)
    ? {
        name: getCreditCardProductName(translate, source.plasticTypeDescription),
        identifier: maskNumber(source.cardNo),
      }
    : {
        name: accountNickName || getProductName(translate, accountType) || accountDescription || '',
        identifier: sourceId(source),
      }
}

/** Returns the message why a source can't be chosen, or nothing if it can. */
export type WhyNot<Item> = (source: Item) => string | false | undefined

/** A source without a status counts as active. A digitally active card can pay before it arrives. */
export const unlessActive: WhyNot<Source> = ({ status }) =>
  !!status &&
  status !== ProductStatus.ACTIVE &&
  status !== ProductStatus.DIGITALLY_ACTIVE &&
  translate(status === ProductStatus.DORMANT ? 'journey.source.dormant' : 'journey.source.inactive')
