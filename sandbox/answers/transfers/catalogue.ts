/*
 * Answers the app's questions about which transfer services a category offers and which accounts
 * or cards can pay for one. The category request reads the table directly. The source requests go
 * through `sourcesFor`, which turns a service code into filters for `sourcesOf` and adds a new
 * transaction number; the only exception is the type `VEVO`, which gets a bare account list. No
 * state is kept here.
 */
import type { Source } from '../../../src/core/journey/sources'
import { Endpoints } from '../../../src/core/network/endpoints'
import type { TransferServiceRecord } from '../../../src/features/transfers/flow/services'
import type { SourcesAnswer } from '../../../src/features/transfers/shared/vocabulary'
import { answers } from '../../answering'
import type { Account, Customer } from '../../bank/model'
import { newTransactionNumber, sourcesOf } from '../../bank/sources'

/** The transfer services, and the accounts and cards that each can be paid from. */

/** By category. */
export const catalogue: Record<string, TransferServiceRecord[]> = {
  'money-transfer': [
    { serviceTypeCode: 'WYVA', group: 'within-bank', name: 'Own accounts' },
    { serviceTypeCode: 'WAVA', group: 'within-bank', name: 'Within the bank' },
    { serviceTypeCode: 'LOCAL', group: 'local-transfer', name: 'Local transfer' },
    { serviceTypeCode: 'M2M', group: 'local-transfer', name: 'Mobile number' },
    { serviceTypeCode: 'QRT', group: 'international-transfer', name: 'Quick remit' },
    { serviceTypeCode: 'INFT', group: 'international-transfer', name: 'International transfer' },
    { serviceTypeCode: 'DCARE', group: 'charity', name: 'Donation' },
  ],
}

// An unknown category gives an empty list, not an error.
answers.on(
  'GET',
  Endpoints.SERVICES_BY_CATEGORY_ENDPOINT,
  ['categoryType'],
  ({ params }): TransferServiceRecord[] => catalogue[params.categoryType] ?? [],
)

/** Metal can only move between the customer's own accounts. Services other than bank transfers are paid in dirhams. */
function sourcesFor(customer: Customer, code: string, withCards = false): SourcesAnswer {
  const inAnyCurrency = ['WAVA', 'SAXO', 'LOCAL', 'LOCAL-NON-AED', 'INFT', 'QRT'].includes(code)
  // An account passes if any of the three tests holds. A dollar account can therefore pay for
  // `INFT` but not for `DCARE`, while a dirham account can pay for both.
  const accounts = ({ currency }: Account) => code === 'WYVA' || inAnyCurrency || currency === 'AED'
  const source = sourcesOf(customer, { accounts, withCards, withMetal: code === 'WYVA' })
  // A transfer between own accounts needs a second account to receive it, so a customer with only
  // one gets an empty destination list. With two or more, both sides offer the same accounts.
  const canReceive = code === 'WYVA' && source.accounts.length > 1
  return {
    financialTxnNumber: newTransactionNumber(customer),
    source,
    destination: { accounts: canReceive ? source.accounts : [] },
  }
}

// Cards are asked for only when the query names a country.
answers.on(
  'GET',
  Endpoints.PAYMENT_SOURCE_ACCOUNTS_ENDPOINT,
  ['serviceCode'],
  ({ customer, params, query }): SourcesAnswer => sourcesFor(customer, params.serviceCode, Boolean(query.country)),
)

// `VEVO` is matched exactly as written, while other types are put in upper case first, because the
// code lists in `sourcesFor` are in upper case.
answers.on(
  'GET',
  Endpoints.MONEY_TRANSFER_SOURCE_ENDPOINT,
  ['{type}'],
  // The wallet's endpoint returns only the accounts.
  ({ customer, params }): SourcesAnswer | Source[] =>
    params.type === 'VEVO'
      ? sourcesOf(customer, { accounts: ({ currency }) => currency === 'AED' }).accounts
      : sourcesFor(customer, params.type.toUpperCase()),
)
