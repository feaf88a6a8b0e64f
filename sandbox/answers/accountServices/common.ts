import { Endpoints } from '../../../src/core/network/endpoints'
import { JourniesErrorsCodes as codes } from '../../../src/features/casa/shared/casaConstants'
import type { CustomerDetails, Receipt } from '../../../src/features/casa/shared/state'
import { answers, assumed, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { kycOf } from '../../bank/kyc'
import type { Account, Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'

export { codes }

export const MONTH = 30 * DAY

const issued = remember((_bank: Bank) => ({ count: 0 }))
export const receiptOf = (bank: Bank): Receipt => ({ transactionRefNo: `AS${2_604_100 + ++issued(bank).count}` })

/** An active account of the customer in this currency. */
export function usableAccount(
  customer: Customer,
  number: string,
  currency = 'AED',
  otherwise: string = codes.vmCAccountIsNotActive,
) {
  const account = customer.account(number)
  return account.status === 'ACTIVE' && account.currency === currency
    ? account
    : refuse(otherwise, 'This account cannot be used for it.')
}

export function checkFunds({ balance }: Account, amount: number) {
  if (amount > balance) refuse(codes.noSufficentBalance, 'There is not enough money for this.')
}

/** Refuses a new product to a customer who can't have one now. */
export function checkStanding(customer: Customer) {
  if (kycOf(customer).isExpired)
    refuse(codes.customerKycInvalid, 'The customer has to confirm his or her details first.')
  if (!customer.accounts.some(({ status, currency }) => status === 'ACTIVE' && currency === 'AED'))
    refuse(codes.noActiveAccount, 'There is no active account in dirhams.')
}

answers.on(
  'GET',
  Endpoints.FETCH_CUSTOMER_DETAILS_ENDPOINT,
  [],
  ({ customer: { facts, place } }): CustomerDetails => ({
    mobile: facts.mobile,
    ...assumed({ email: facts.email }),
    address: [
      { addressType: 'O', address1: facts.employer, address2: facts.city },
      {
        addressType: 'C',
        address1: `Apartment ${101 + place}, Al Waha Residence`,
        address2: 'Al Safa Street',
        address3: facts.city,
      },
    ],
  }),
)

answers.on('POST', Endpoints.KFS_ENDPOINT, [], ({ body }): void => body.only('productSelected'))
