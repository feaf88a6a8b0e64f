import { titleCasedString } from '@/core/utils/texts'
import type { BankRecord, CountryRules } from '../shared/vocabulary'
import type { BankDataEntry, BankDataField, BankDataQuery } from './state'

/** Placeholders for unknown values in the bank directory. */
export const getValidText = (text = '') => (['-', 'undefined', 'UNDEFINED'].includes(text) ? '' : text)

export const placeOf = (...parts: (string | undefined)[]) =>
  parts
    .map((part) => getValidText(part))
    .filter(Boolean)
    .join(', ')

/** The choices made so far in the search for a branch. */
export type SearchBankData = Partial<Record<BankDataField, BankDataEntry>>

export const ORDER: BankDataField[] = ['bankNames', 'state', 'city', 'bankBranches']

const before = (choices: SearchBankData, field: BankDataField): SearchBankData =>
  Object.fromEntries(ORDER.slice(0, ORDER.indexOf(field)).map((earlier) => [earlier, choices[earlier]]))

/** Adds a choice, and removes those that depended on the previous one. */
export const getAllBankDataFields = (entry: BankDataEntry, choices: SearchBankData, field: BankDataField) =>
  entry === choices[field] ? choices : { ...before(choices, field), [field]: entry }

export function getNormalizeBankData(
  countryCode: string,
  choices: SearchBankData,
  field: BankDataField,
): BankDataQuery {
  const { bankNames, state, city } = before(choices, field) as Record<string, string | undefined>
  return { countryCode, bankName: bankNames, state, city }
}

/** Some directories name the field after the kind of code, e.g. `ifscCode`. */
export const routingCodeOfBranch = (branch: BankRecord, { routingCode: kind }: CountryRules) =>
  kind && (branch[`${kind.code.toLowerCase()}Code` as keyof BankRecord] || branch.routingCode)

/** Some directories contain names in capitals. */
export function nameOfEntry(entry: BankDataEntry = '') {
  const name = typeof entry === 'string' ? entry : (entry.branchName ?? entry.bankName)
  return name === name.toUpperCase() ? titleCasedString(name) : name
}
