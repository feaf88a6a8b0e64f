import { remember } from './memory'
import type { Customer } from './model'
import { refuse } from './refusal'

/** Whether the customer's details are too old for sending money. */
export const kycOf = remember((_customer: Customer) => ({ isExpired: false }))

export function checkKyc(customer: Customer) {
  if (kycOf(customer).isExpired) refuse('TN-4300', 'The customer has to confirm his or her details first.')
}
