/*
 * Takes donations from a customer's account and reports how much the customer has given in total.
 * The submit request checks the amount and the account, pays, and then raises the remembered total
 * that the status request returns.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { fetchRamadanDonationStatus, submitRamadanDonation } from '../../../src/features/campaigns/donation/state'
import { answers, assumed, refuse, remember } from '../../answering'
import type { Customer } from '../../bank/model'
import { cents } from '../../bank/numbers'
import { freezeOf } from '../../bank/sources'

const givenBy = remember((_customer: Customer) => ({ contribution: 0 }))

answers.on(
  'GET',
  Endpoints.FETCH_RAMADAN_DONATION_STATUS_ENDPOINT,
  [],
  ({ customer }): ResponseOf<typeof fetchRamadanDonationStatus> => givenBy(customer),
)

answers.on(
  'POST',
  Endpoints.SUBMIT_RAMADAN_DONATION_DETAILS_ENDPOINT,
  [],
  ({ bank, customer, body }): ResponseOf<typeof submitRamadanDonation> => {
    body.assumed('amount', 'fromAccount')
    const amount = body.number('amount')
    // Both bounds are themselves allowed: 10 and 5000 pass.
    if (amount < 10) refuse('TN-4001', 'This is less than a donation may be.')
    if (amount > 5000) refuse('TN-4002', 'This is more than a donation may be.')
    const source = customer.account(body.text('fromAccount'))
    if (source.currency !== 'AED' || freezeOf(source).debits) refuse('TN-4102', 'This account cannot be used.')
    const { reference } = bank.pay(source, amount, 'Donation to the Flood Relief Fund')
    // Added only after the payment, so one that throws does not count as given. Rounding to cents
    // keeps floating-point errors from building up over many donations.
    givenBy(customer).contribution = cents(givenBy(customer).contribution + amount)
    return assumed({ reference })
  },
)
