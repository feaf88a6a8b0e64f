import { Endpoints } from '../../../src/core/network/endpoints'
import type { BankDataEntry, CommonBank } from '../../../src/features/beneficiaries/bankSearch/state'
import type { BankRecord } from '../../../src/features/beneficiaries/shared/vocabulary'
import { answers, assumed, controls, refuse } from '../../answering'
import { ibanOf, isIban, randomFrom, withIbanCheck } from '../../bank/numbers'
import { countryOf } from './countries'
import { branches, branchOfIban } from './directory'
import { findAccount } from './list'

/** Searches in the directory of banks. */

export function checkIban(iban: string, countryCode = iban.slice(0, 2)) {
  if (!/^[A-Z]{2}/.test(iban) || !iban.startsWith(countryCode)) refuse('BN-1001', 'This is no IBAN of that country.')
  if (iban.length !== (countryOf(countryCode).iban?.length ?? iban.length))
    refuse('BN-4011', 'This IBAN is too long or too short.')
  if (!isIban(iban)) refuse('BN-1001', 'The check digits of this IBAN are wrong.')
}

/** The first eight characters of a SWIFT code identify a bank with all its branches. */
export function findBranches(type: string, value: string, countryCode?: string): BankRecord[] {
  if (type === 'iban') {
    checkIban(value)
    const branch = branchOfIban(value)
    return branch ? [{ ...branch, ibanNumber: value }] : []
  }
  const code = value.toUpperCase()
  return branches
    .filter((branch) => !countryCode || branch.countryCode === countryCode)
    .filter(({ swiftCode, routingCode }) =>
      type === 'swift' ? code.length >= 8 && swiftCode?.startsWith(code.replace(/XXX$/, '')) : routingCode === code,
    )
}

answers.on('POST', Endpoints.GET_BANK_DETAILS_ENDPOINT, [], ({ bank, body }): BankRecord[] =>
  findBranches(body.text('type'), body.text('value'), body.text('countryCode', '')).map((branch) => ({
    ...branch,
    accountNumber: branch.ibanNumber && findAccount(bank, branch.ibanNumber)?.account.number,
  })),
)

answers.on('GET', Endpoints.GET_BANK_DETAILS_QR_MODE('kind', 'value'), ['kind', 'value'], ({ params }): BankRecord[] =>
  findBranches(params.kind, params.value, 'IN'),
)

const TITLES = ['Ayesha Siddiqui', 'Imran Qureshi', 'Farah Malik', 'Usman Tariq']

/** An account whose number ends in four zeros is unknown, and so is one at another bank than the requested one. */
answers.on('POST', Endpoints.GET_PAKISTAN_BENEFICIARY_NAME, [], ({ body }): { accountTitle: string } | undefined => {
  const number = body.text('accountNumber')
  const bankCode = body.text('bankCode', '')
  const isElsewhere = bankCode && isIban(number) && branchOfIban(number)?.bankCode !== bankCode
  return isElsewhere || number.endsWith('0000') ? undefined : { accountTitle: randomFrom(number).pick(TITLES) }
})

const inCountry = (countryCode = '') => branches.filter((branch) => branch.countryCode === countryCode)

answers.on(
  'GET',
  `${Endpoints.GET_COUNTRY_BANK_LIST('countryCode')}=countryCode`,
  ['countryCode'],
  ({ params }): CommonBank[] => [
    ...new Map(
      inCountry(params.countryCode).map(({ bankName, bankCode = '' }) => [bankName, { bankName, bankCode }]),
    ).values(),
  ],
)

answers.on('GET', Endpoints.GET_BANK_DATA('field'), ['field'], ({ query }): Record<string, BankDataEntry[]> => {
  const fits = (wanted?: string, held?: string) => !wanted || wanted === held
  const placed = inCountry(query.countryCode).filter(({ bankCity }) => bankCity)
  const found = placed.filter(
    (one) => fits(query.bankName, one.bankName) && fits(query.state, one.bankState) && fits(query.city, one.bankCity),
  )
  const all = (field: keyof BankRecord) => [...new Set(found.flatMap((one) => one[field] ?? []))].sort()
  return {
    bankNames: all('bankName'),
    ...assumed({ state: all('bankState'), city: all('bankCity'), bankBranches: found }),
  }
})

controls.show('Accounts to add as beneficiaries', (bank) =>
  [
    `At this bank: ${bank.customer('omar').accounts[0]?.number}`,
    `Another bank in the UAE: ${ibanOf('1234567890123', '971')}`,
    `Germany: ${withIbanCheck('DE', '200700110012345678')}, or SWIFT NRDHDEHH (two branches)`,
    `United Kingdom: ${withIbanCheck('GB', 'THMS40112712345678')}`,
    'United States: routing number 071900948, or SWIFT RDWCUS66 (its routing number is not known)',
    'Egypt: SWIFT NLRDEGCX (its city and branch are not known)',
    'India: IFSC MLBR0000101, or DCPL0005020 (no SWIFT code, so for quick remit only)',
    `Pakistan: Indus Crescent Bank, ${withIbanCheck('PK', 'INCR0000001123456702')}`,
  ].map((text) => ({ text })),
)
