import { titleCasedString } from '@/core/utils/texts'
import type { BankRecord, CountryRules } from '../shared/vocabulary'
import type { BankDataEntry, BankDataField, BankDataQuery } from './state'

/** What has been chosen on the way to a branch. */
export type SearchBankData = Partial<Record<BankDataField, BankDataEntry>>

export const ORDER: BankDataField[] = ['bankNames', 'state', 'city', 'bankBranches']

const before = (choices: SearchBankData, field: BankDataField): SearchBankData =>
  Object.fromEntries(ORDER.slice(0, ORDER.indexOf(field)).map((earlier) => [earlier, choices[earlier]]))

/** The choices with a new one, and without those that hung on the old. */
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

/** A directory may call a branch's code after its kind: `ifscCode`. */
export const routingCodeOfBranch = (branch: BankRecord, { routingCode: kind }: CountryRules) =>
  kind && (branch[`${kind.code.toLowerCase()}Code` as keyof BankRecord] || branch.routingCode)

/** Directories write some names in capitals. */
export function nameOfEntry(entry: BankDataEntry = '') {
  const name = typeof entry === 'string' ? entry : (entry.branchName ?? entry.bankName)
  return name === name.toUpperCase() ? titleCasedString(name) : name
}
