import { Endpoints } from '../../src/core/network/endpoints'
import type { AuthorizationRequest } from '../../src/features/digitalAuthorization/state'
import { answers, customers, remember } from '../answering'
import type { Customer } from '../bank/model'
import { DAY } from '../bank/numbers'

/** What waits for a customer's consent; those with a relationship manager have some. */

const day = (time: number) => new Date(time).toISOString()

const requests = remember((_customer: Customer): AuthorizationRequest[] => [])

customers.each((customer, bank) => {
  const { facts } = customer
  const now = bank.clock()
  const request = (number: number, requestType: string, status: string, age: number): AuthorizationRequest => ({
    transactionReferenceNumber: `AR-${facts.cif}-${number}`,
    requestType,
    status,
    requestDateTime: day(now - age * DAY),
    dateOfExpiry: day(now + (7 - age) * DAY),
    updatedAt: day(now - age * DAY),
    userName: 'Layla Nasser',
  })
  if (!facts.segment.endsWith('PRIVATE')) return
  customer.notes.push('Has requests to authorize.')
  requests(customer).push(
    request(1, 'Subscription form', 'New', 1),
    request(2, 'Investment instruction', 'Active', 2),
    request(3, 'Subscription form', 'Approved', 40),
    request(4, 'Investment instruction', 'Expired', 60),
  )
})

answers.on('GET', Endpoints.GET_AUTHORIZATION_REQUESTS, [], ({ customer }): AuthorizationRequest[] =>
  requests(customer),
)
