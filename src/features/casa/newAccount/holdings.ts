/*
 * Answers which accounts of certain classes a customer already holds, from a list the caller
 * passes in. The foreign currency and Brio checks count active accounts only, while the Tamsa
 * filters ignore the status. All of them are pure filters on the class in `assetCode`.
 */
import type { AccountProduct } from '@/features/products/holdings/types'
import { ACCOUNT_CLASSES } from '../shared/casaConstants'
import { casaProductCodeGroups } from './productCodes'

type Held = readonly Pick<AccountProduct, 'assetCode' | 'status' | 'currency'>[]

/** Maps each currency to the last part of its text key. */
export const ForeignCurrenciesList = {
  EUR: 'codes.casa.products.foreignCurrencyAccount.currenices.euro',
  USD: 'codes.casa.products.foreignCurrencyAccount.currenices.usd',
  CAD: 'codes.casa.products.foreignCurrencyAccount.currenices.cad',
  AUD: 'codes.casa.products.foreignCurrencyAccount.currenices.aud',
  GBP: 'codes.casa.products.foreignCurrencyAccount.currenices.gbp',
  NZD: 'codes.casa.products.foreignCurrencyAccount.currenices.nzd',
  JPY: 'codes.casa.products.foreignCurrencyAccount.currenices.jpy',
  QAR: 'codes.casa.products.foreignCurrencyAccount.currenices.qar',
  SAR: 'codes.casa.products.foreignCurrencyAccount.currenices.sar',
} as const

const activeOf = (accounts: Held, code: string) =>
  accounts.filter(({ assetCode, status }) => assetCode === code && status === 'ACTIVE')
/**
 * True only if each of the nine listed currencies has an account. Two USD accounts still count as
 * one currency, and an empty list gives false. A currency added to the list above must therefore
 * be held as well.
 */
const hasAllCurrencies = (accounts: Held) =>
  Object.keys(ForeignCurrenciesList).every((code) => accounts.some(({ currency }) => currency === code))

export const getForeignCurrencyAccounstsList = (accounts: Held) => activeOf(accounts, ACCOUNT_CLASSES.FOREIGN_CURRENCY)
export const getForeignCurrencyAccounstsListForIslamic = (accounts: Held) =>
  activeOf(accounts, ACCOUNT_CLASSES.ISLAMIC_FOREIGN_CURRENCY)
/**
 * The class filter runs first, so a USD account of another class doesn't count towards the nine.
 */
export const isCustomerHavingAllFca = (accounts: Held) => hasAllCurrencies(getForeignCurrencyAccounstsList(accounts))
export const isIslamicCustomerHavingAllFca = (accounts: Held) =>
  hasAllCurrencies(getForeignCurrencyAccounstsListForIslamic(accounts))
export const isCustomerHavingBrioSaver = (accounts: Held) =>
  activeOf(accounts, ACCOUNT_CLASSES.BRIO_SAVER_ACC).length > 0
export const isCustomerIsOzaHavingBrioSaver = (accounts: Held) =>
  activeOf(accounts, ACCOUNT_CLASSES.BRIO_SAVER_ACC_OZA).length > 0

/**
 * Takes the classes first and returns a filter for accounts, which keeps their order and gives an
 * empty list if none match.
 */
const ofClasses =
  (...codes: string[]) =>
  (accounts: Held): Held =>
    accounts.filter(({ assetCode }) => codes.includes(assetCode))

/** Includes inactive accounts. */
export const tamsaSaversOf = ofClasses(
  ACCOUNT_CLASSES.TAMSA_SAVER_ISLAMIC,
  ACCOUNT_CLASSES.TAMSA_SAVER_VELMORA_GOLD,
  ACCOUNT_CLASSES.TAMSA_SAVER_PERSONAL_BANKING,
  ACCOUNT_CLASSES.TAMSA_SAVER_PRIVATE_BANKING,
)
/**
 * Reads its classes from the product codes, currently INEPLU, INEPLU_PVT and TMSPER, so a code
 * added to that group is recognised here too.
 */
export const tamsaSaverPlusOf = ofClasses(...Object.values(casaProductCodeGroups.TAMSA_SAVER_PLUS))
