/*
 * Answers what the transfers tab asks before a transfer is sent: quotes, charges, purposes,
 * promotions, limits and rates. The quote handlers turn the request's fields into terms and pass
 * them to `quote`, which both checks and prices them, so a bad amount, metal or deal is refused
 * there and not here. They then pick figures from its result under the names that the app's types
 * expect. The rate handlers skip `quote` and call the selling and buying rates directly, so no
 * charges enter into them.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { fetchCurrencyRate } from '../../../src/features/transfers/flow/state'
import type { PromoCode, TransferQuote } from '../../../src/features/transfers/flow/types'
import type { LimitsAnswer } from '../../../src/features/transfers/older/checkLimits'
import type { AlertCurrency, ExchangeRate } from '../../../src/features/transfers/rates/state'
import { ChargeBearer, type Purpose } from '../../../src/features/transfers/shared/vocabulary'
import { answers, assumed, refuse } from '../../answering'
import { currencies, rateOf } from '../../bank/currencies'
import { isLimited, limitOf } from '../../bank/limits'
import type { Customer } from '../../bank/model'
import { cents } from '../../bank/numbers'
import { sourceOf } from '../../bank/sources'
import { beneficiaryOf, findAccount } from '../beneficiaries/list'
import { buyingRate, type Kind, promotions, purposes, quote, sellingRate, type Terms } from './prices'

/** Data for the transfers tab before a transfer: prices, purposes, promotions, limits and rates. */

const kinds: Kind[] = ['WYVA', 'WAVA', 'LOCAL', 'INFT', 'QRT']
/**
 * The code 'LOCAL-NON-AED' is priced as 'INFT', while plain 'LOCAL' stays as it is because the
 * replacement needs the whole text. Any code outside the list is refused.
 */
const kindOf = (code: string) =>
  kinds.find((one) => one === code.replace('LOCAL-NON-AED', 'INFT')) ?? refuse('INVALID_REQUEST')

/**
 * Quotes the same terms once for each bearer and keeps only the charge. For an INFT transfer in
 * USD from an AED account that is 42 + 63 = 105 if the sender pays all and 0 if the receiver does.
 * Terms that `quote` refuses fail the whole answer.
 */
const chargesByBearer = (customer: Customer, terms: Terms): TransferQuote['chargesByBearer'] =>
  Object.fromEntries(
    Object.values(ChargeBearer).map((chargeBearer) => [
      chargeBearer,
      quote(customer, { ...terms, chargeBearer }).charge,
    ]),
  )

/** The transfers tab identifies purposes by their text. The bank has specified the codes only for Send money. */
const purposeCodesList = purposes.map(
  ({ purposeDesc, purposeCode }): Purpose => ({
    purposeDesc,
    ...assumed({ purposeCode }),
  }),
)

answers.on('POST', Endpoints.MT_EXCHANGE_ENDPOINT, [], ({ customer, body }): TransferQuote => {
  const currencies = ['accountCurrency', 'transactionCurrency']
  body.only('accountNumber', 'transactionAmount', ...currencies, 'dealNumber?', 'transactionType')
  // The price depends on the currency of the source that is found, not on a currency named in the
  // request. A deal number left out becomes undefined, so `quote` prices with the margin.
  const terms = {
    kind: kindOf(body.text('transactionType')),
    source: sourceOf(customer, body.text('accountNumber')),
    amount: body.number('transactionAmount'),
    currency: body.text('transactionCurrency'),
    dealNumber: body.text('dealNumber', '') || undefined,
  }
  const { rate, converted } = quote(customer, terms)
  const price = { accountCurrencyAmount: converted, ...assumed({ exchangeRate: rate }) }
  // These two kinds have no charges in `quote`, so their answer ends with the price.
  if (terms.kind === 'WYVA' || terms.kind === 'WAVA') return price
  return { ...price, purposeCodesList, ...assumed({ chargesByBearer: chargesByBearer(customer, terms) }) }
})

answers.on('POST', Endpoints.MT_EXCHANGE_QR_ENDPOINT, [], ({ customer, body }): TransferQuote => {
  body.only('benId', 'senderAcNum', 'sourceCcy', 'destinationCcy', 'transactionCcy', 'transactionAmt')
  const { bankCountryISO } = beneficiaryOf(customer, body.text('benId'))
  const source = sourceOf(customer, body.text('senderAcNum'))
  const receives = body.text('destinationCcy')
  const price = quote(customer, {
    kind: 'QRT',
    source,
    amount: body.number('transactionAmt'),
    currency: body.text('transactionCcy'),
    receives,
  })
  // Here the account amount is the debit, with the charge included, while the exchange answer
  // above gives the converted amount alone. With 1000 AED from an AED account it is 1015.75. The
  // exchange rate is worked out anew between the arriving currency and the source's, because
  // `price.rate` is about the currency of the amount.
  return {
    accountCurrencyAmount: price.debit,
    purposeCodesList,
    gatewayType: bankCountryISO === 'IN' || bankCountryISO === 'PK' ? 'DIRECT' : 'PARTNER',
    ...assumed({
      exchangeRate: sellingRate(receives, source.currency),
      amountWithOutCharge: price.converted,
      chargeAmount: price.chargeInDirhams,
      convertedAmount: price.received,
    }),
  }
})

answers.on(
  'POST',
  Endpoints.MONEY_TRANSFER_CHARGES_QT_ENDPOINT,
  [],
  ({ customer, body }): Pick<TransferQuote, 'chargesByBearer'> => {
    const currencies = ['transactionCurrency', 'accountCurrency']
    body.only('customerAccountNo', ...currencies, 'transactionAmount', 'beneficiaryId')
    // The charge of a quick remit does not depend on the bearer, so each bearer gets the same
    // figure.
    return assumed({
      chargesByBearer: chargesByBearer(customer, {
        kind: 'QRT',
        source: sourceOf(customer, body.text('customerAccountNo')),
        amount: body.number('transactionAmount'),
        currency: body.text('transactionCurrency'),
      }),
    })
  },
)

answers.on(
  'POST',
  Endpoints.MONEY_TRANSFER_CURRENCY_EXCHANGE_ENDPOINT,
  [],
  ({ body }): ResponseOf<typeof fetchCurrencyRate> => {
    const [currency, held] = [body.text('transactionCurrency'), body.text('accountCurrency')]
    // "AC-TRN" is the reverse rate: the value of one unit of the account's currency.
    const isReversed = body.text('conversionType', '') === 'AC-TRN'
    // The arguments change places because `buyingRate` inverts `sellingRate`: if one unit of
    // `currency` costs 4 of `held`, the reverse rate is 0.25.
    const exchangeRate = isReversed ? buyingRate(held, currency) : sellingRate(currency, held)
    return assumed({ exchangeRate, dirhamRate: rateOf(currency, 'AED') })
  },
)

answers.on(
  'GET',
  Endpoints.MONEY_TRANSFER_PURPOSE_OF_PAYMENT_ENDPOINT,
  ['transferType', 'qrTypeParam', 'customerTypeParam'],
  (): Purpose[] => purposeCodesList,
)

answers.on('GET', Endpoints.MONEY_TRANSFER_PROMOS_QR_ENDPOINT, ['countryCode'], ({ params }): PromoCode[] =>
  ['IN', 'PK', 'PH'].includes(params.countryCode) ? promotions : [],
)

answers.on(
  'GET',
  Endpoints.MT_FETCH_CURRENCY_BENEFICIARES_ENDPOINT,
  ['accountNumber'],
  ({ bank, params }): string => findAccount(bank, params.accountNumber)?.account.currency ?? refuse('TN-5100'),
)

answers.on(
  'GET',
  Endpoints.LIMITS_ENDPOINT,
  ['serviceTypeCode', 'amountInAED'],
  ({ bank, customer, params }): LimitsAnswer => {
    if (!isLimited(params.serviceTypeCode)) return { valid: true }
    const limit = limitOf(customer, params.serviceTypeCode, bank.clock())
    // Once the daily count is used up nothing is left for today, whatever the amounts say.
    // Otherwise the smaller remainder decides: with 30,000 left today and 10,000 this month,
    // 10,000 is available, the type is MONTHLY and a transfer of 12,000 is not valid. A tie counts
    // as DAILY.
    const today = limit.dailyUsedCount < limit.maxCountDaily ? limit.maxAmountDaily - limit.dailyUsedAmount : 0
    const thisMonth = limit.maxAmountMonthly - limit.monthlyUsedAmount
    const currentAvailableAmount = cents(Math.min(today, thisMonth))
    return {
      ...limit,
      valid: Number(params.amountInAED) <= currentAvailableAmount,
      limitCheckType: today <= thisMonth ? 'DAILY' : 'MONTHLY',
      currentAvailableAmount,
    }
  },
)

const names = new Intl.DisplayNames('en', { type: 'currency' })
const foreignTo = (home: string) =>
  currencies.filter((code) => code !== home).map((code): AlertCurrency => ({ code, description: names.of(code) }))

answers.on('GET', Endpoints.GET_ALL_CURRENCIES, [], (): AlertCurrency[] => foreignTo('AED'))

// The margin works against the customer on both sides. If `rateOf` gives 4 one way and 0.25 the
// other, the sell rate is 4.02 and the buy rate is 1 / 0.25125, or 3.9801.
answers.on('GET', Endpoints.GET_EXCHANGE_LIST('home'), ['home'], ({ params: { home } }): ExchangeRate[] =>
  foreignTo(home).map((currency) => ({
    ...currency,
    ...assumed({ buyRate: buyingRate(currency.code, home), sellRate: sellingRate(currency.code, home) }),
  })),
)
