import { ProductStatus } from '@/core/components/products/productTypes'
import { translate } from '@/core/i18n/texts'
import type { Amount } from '@/core/utils/amounts'
import { maskNumber } from '@/core/utils/masks'
import { getCreditCardProductName, getProductName } from '@/core/utils/products'
import './texts'

/** An account or a card as any of the bank's listings gives it. */
export type Source = {
  accountNumber?: string
  /** The summary of the home names it so. */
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

/** Tells sources apart, also across two answers of the bank. A card comes with its last four digits only. */
export const sourceId = (source: Source) =>
  isCardSource(source)
    ? `${source.plasticTypeDescription} ${source.cardNo}`
    : (source.accountNumber ?? source.accountNo ?? '')

/** What an earlier step has chosen, with what the newest list says of it. */
export const newestOf = <Item extends Source>(chosen: Item, sources: readonly Source[] | null | undefined): Item => ({
  ...chosen,
  ...sources?.find((source) => sourceId(source) === sourceId(chosen)),
})

/** What can be spent from it, in its own currency. */
export const availableOf = (source: Source | undefined) =>
  source && isCardSource(source) ? source.availableCreditLimit : source?.availableBalance

/** How a source is named, in pickers as in reviews and results. */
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

/** The reason, in the customer's words, why a source can't be chosen; nothing when it can. */
export type WhyNot<Item> = (source: Item) => string | false | undefined

/** One of which the bank tells no status is as good as active. */
export const unlessActive: WhyNot<Source> = ({ status }) =>
  !!status &&
  status !== ProductStatus.ACTIVE &&
  translate(status === ProductStatus.DORMANT ? 'journey.source.dormant' : 'journey.source.inactive')
