import type { TextKey, Translate } from '@/core/i18n/textKeys'
import type { ApiFailure } from '@/core/state/requestState'
import { getRoutingCodeName, ibanRules, routingCodeRules, swiftRules } from '../shared/beneficiaryFieldRules'
import { type BankRecord, type CountryRules, QRCountry } from '../shared/vocabulary'
import { ACCOUNT_NOT_FOUND, BANK_NOT_FOUND, type BankSearch, type BankSearchType } from './state'
import '../texts'

/** How quick remit finds the bank in countries with special rules. */
export const QuickRemitCountryConfig: Record<string, { searchRoutingCode?: boolean; selectBank?: boolean }> = {
  [QRCountry.IN]: { searchRoutingCode: true },
  [QRCountry.PK]: { selectBank: true },
}

/** The codes that can be used to find a country's banks, in order of preference. */
export function searchTypesOf({ code, iban, routingCode }: CountryRules, isQuickRemit = false) {
  const { searchRoutingCode, selectBank } = (isQuickRemit && QuickRemitCountryConfig[code]) || {}
  const offered = { iban, 'routing-code': routingCode, swift: !searchRoutingCode && !selectBank }
  const types = (Object.keys(offered) as BankSearchType[]).filter((type) => offered[type])
  return (types.length ? types : ['swift']) as [BankSearchType, ...BankSearchType[]]
}

export function searchTypeName(type: BankSearchType, country: CountryRules, t: Translate) {
  if (type === 'routing-code') return getRoutingCodeName(country.routingCode?.code, t)
  return t(type === 'iban' ? 'global.ibanNumber' : 'beneficiary.global.swiftCode')
}

export const searchRules = (type: BankSearchType, country: CountryRules, t: Translate) =>
  ({ iban: ibanRules(country, t), swift: swiftRules(t), 'routing-code': routingCodeRules(country, t) })[type]

export function constructBankDetailsRequest(type: BankSearchType, value: string, country: CountryRules): BankSearch {
  if (type === 'iban') return { type, value }
  const search = { type, value, countryCode: country.code }
  return type === 'swift' ? search : { ...search, routingCodeType: country.routingCode?.code }
}

const searchErrors: Record<string, TextKey> = {
  [BANK_NOT_FOUND]: 'moneyTransferBene.bankNotFound',
  [ACCOUNT_NOT_FOUND]: 'codes.apiCodes.TN-5100',
  'BN-1001': 'beneficiary.errors.enterValidIban',
  'BN-4011': 'beneficiary.errors.iBANLengthIsNotValid',
  'BN-4036': 'codes.apiCodes.BN-4012',
}

/** The text for a failed search if the entered code is the cause. Undefined for other failures. */
export function searchErrorOf({ errorCode }: ApiFailure, t: Translate) {
  const key = searchErrors[errorCode ?? '']
  return key && t(key)
}

/** The fields of a branch, renamed to those of a beneficiary. */
export const bankFieldsOf = (bank: BankRecord, country: CountryRules) => ({
  bankName: bank.bankName,
  bankCode: bank.bankCode,
  bankBranchName: bank.branchName,
  bankCity: bank.bankCity,
  bankState: bank.bankState,
  bankCountry: country.name,
  bankCountryISO: country.code,
  swiftCode: bank.swiftCode,
  routingCode: bank.routingCode,
  routingCodeType: bank.routingCode ? country.routingCode?.code : undefined,
})
