import type { Translate } from '@/core/i18n/textKeys'
import { maskNumber } from './masks'
import { titleCasedString } from './texts'

/** The display name of an account product. Undefined if its code has none. */
export function getProductName(t: Translate, accountType: string | null | undefined): string | undefined {
  if (!accountType) return undefined
  const key = `productNames.accounts.${accountType}`
  const name = t(key, { defaultValue: key })
  return name === key ? undefined : name
}

/** The display name of a card product, which the bank sends in capitals. */
export function getCreditCardProductName(t: Translate, plasticTypeDescription: string | null | undefined): string {
  if (!plasticTypeDescription) return ''
  const key = `productNames.cards.${plasticTypeDescription}`
  const name = t(key, { defaultValue: key })
  return name === key ? titleCasedString(plasticTypeDescription) : name
}

export type AccountRecord = {
  accountNickName?: string
  accountType?: string
  accountDescription?: string
  accountNumber?: string
  availableBalance?: number | string
  currency?: string
}
type CardRecord = {
  cardNo?: string
  encryptedCardNumber?: string
  plasticTypeDescription?: string
  availableCreditLimit?: number | string
  currency?: string
  cardType?: string
  cardStatus?: string
  cardHolderName?: string
}
type ProductRecord = AccountRecord & CardRecord

const isCard = ({ cardNo, encryptedCardNumber }: CardRecord) => Boolean(cardNo && encryptedCardNumber)

/** The fields of a card or an account that lists show. */
export function getMappedProduct(t: Translate, product: ProductRecord) {
  const { currency = '' } = product
  if (isCard(product))
    return {
      name: product.plasticTypeDescription ?? '',
      identifier: maskNumber(product.cardNo),
      amount: product.availableCreditLimit ?? '',
      currency,
    }
  return {
    name: product.accountNickName || getProductName(t, product.accountType) || product.accountDescription || '',
    identifier: product.accountNumber ?? '',
    amount: product.availableBalance ?? '',
    currency,
  }
}

/** A card with the fields that account pickers expect. Anything else stays unchanged. */
export function getCardAsAccount<Product extends ProductRecord>(product: Product) {
  if (!isCard(product)) return product
  const { cardNo, cardType, cardStatus, cardHolderName } = product
  const { plasticTypeDescription, availableCreditLimit, currency, encryptedCardNumber } = product
  return {
    isCard: true as const,
    cardNo: cardNo ?? '',
    cardType: cardType ?? '',
    cardStatus: cardStatus ?? '',
    cardHolderName: cardHolderName ?? '',
    plasticTypeDescription: plasticTypeDescription ?? '',
    availableCreditLimit: availableCreditLimit ?? '',
    currency: currency ?? '',
    encryptedCardNumber: encryptedCardNumber ?? '',
  }
}
