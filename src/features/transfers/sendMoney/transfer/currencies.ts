import { isCardSource } from '@/core/journey/sources'
import { getCurrencyByCountryCode } from '@/core/utils/countries'
import { QRCountry } from '@/features/beneficiaries/shared/vocabulary'
import { type Currency, isCcyXauXag, type TransferSource } from '../../shared/vocabulary'
import { isDomestic, QRCurrency } from '../moneyTransferConstants'
import type { Payee } from '../types'

const cardCurrencies: Record<string, string> = { [QRCountry.IN]: QRCurrency.IN, [QRCountry.PK]: QRCurrency.PK }

/** The currency of the amount until the customer chooses one. */
export function defaultCurrency(source: TransferSource, payee: Payee, offered: Currency[], userNativeCurrency: string) {
  if (isCcyXauXag(source.currency)) return source.currency
  if (isCardSource(source)) return cardCurrencies[payee.bankCountryISO ?? ''] ?? userNativeCurrency
  const { code } = getCurrencyByCountryCode(payee.bankCountryISO)
  return payee.currency || (offered.some((one) => one.code === code) ? code : source.currency)
}

/** The currencies that the customer can choose. */
export function currenciesFor(source: TransferSource, payee: Payee, offered: Currency[]): Currency[] {
  const metal = [payee.currency, source.currency].find(isCcyXauXag)
  if (metal) return [{ code: metal, description: 'Ounce', quickRemitEnabled: false, swiftTransferEnabled: false }]
  if (payee.currency) return offered.filter(({ code }) => code === payee.currency || code === source.currency)
  return isDomestic(payee) ? offered : offered.filter(({ code }) => code !== QRCurrency.AE)
}
