/*
 * Answers two lookups, the mobile number and the account details, straight from the customer's own
 * record.
 */
import { Endpoints } from '../../src/core/network/endpoints'
import type { ResponseOf } from '../../src/core/state/requestState'
import type { ozaAccount } from '../../src/core/state/commonState'
import { answers, type Unread } from '../answering'

/** Endpoints that several features use. */

answers.on('GET', Endpoints.GET_MOBILE_NUMBER, [], ({ customer }): Unread => ({ mobileNumber: customer.facts.mobile }))

answers.on('GET', Endpoints.GET_OZA_ACCOUNT, [], ({ customer }): ResponseOf<typeof ozaAccount> => {
  // The first account stands for the customer; with no accounts at all, this line throws.
  const { number: accountNumber, iban } = customer.accounts[0]!
  return { name: customer.facts.name, accountNumber, iban, swiftCode: 'VLMRAEAD' }
})
