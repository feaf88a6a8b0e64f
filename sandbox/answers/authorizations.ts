import { Endpoints } from '../../src/core/network/endpoints'
import type { AuthorizationRequest, DocumentAnswer } from '../../src/features/digitalAuthorization/state'
import { answers, assumed, type CustomerRequest, customers, refuse, remember } from '../answering'
import type { Customer } from '../bank/model'
import { DAY } from '../bank/numbers'
import { pdf } from '../media/pdf'

/** Transactions that need a customer's consent; customers with a relationship manager have some. */

const day = (time: number) => new Date(time).toISOString()

export const requests = remember((_customer: Customer): AuthorizationRequest[] => [])

const isOpen = ({ status }: AuthorizationRequest) => status === 'New' || status === 'Active'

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
  for (const one of requests(customer).filter(isOpen))
    bank.at(Date.parse(one.dateOfExpiry!), () => {
      if (isOpen(one)) Object.assign(one, { status: 'Expired', updatedAt: one.dateOfExpiry })
    })
})

answers.on('GET', Endpoints.GET_AUTHORIZATION_REQUESTS, [], ({ customer }): AuthorizationRequest[] =>
  requests(customer).length ? requests(customer) : refuse('MRA-40007-NOT-FOUND-CUSTOMER'),
)

type AboutOne = CustomerRequest<'trxRefNumber'>

const requestOf = ({ customer, params }: AboutOne) =>
  requests(customer).find((one) => one.transactionReferenceNumber === params.trxRefNumber) ??
  refuse('INVALID_REQUEST', 'There is no such request.')

answers.on('GET', Endpoints.FETCH_AUTHORIZATION_DOCUMENT, ['trxRefNumber'], (call): DocumentAnswer => {
  const { requestType = '', transactionReferenceNumber, userName } = requestOf(call)
  const paper = pdf(requestType, [
    `Reference   ${transactionReferenceNumber}`,
    `Customer   ${call.customer.facts.name}`,
    `Prepared by   ${userName}`,
    '',
    requestType === 'Subscription form'
      ? 'I wish to subscribe to the Gulf Growth Fund, on the terms of its prospectus.'
      : 'Please reinvest the income of my portfolio from the next quarter on.',
  ])
  return {
    documents: [{ base64: paper.toString('base64'), type: 'form' }],
    requestPayload: JSON.stringify({
      displayName: requestType,
      ...assumed({ suitability: { customerRisk: 3, productRisk: 4 } }),
    }),
  }
})

function decide(call: AboutOne, status: string) {
  call.body.only()
  const request = requestOf(call)
  if (request.status === 'Expired') refuse('MRA-40014-CANNOT-UPDATE-EXPIRED-REQUESTS')
  if (!isOpen(request)) refuse('INVALID_REQUEST', 'This request has been decided.')
  Object.assign(request, { status, updatedAt: day(call.bank.clock()) })
}

answers.on('PUT', Endpoints.APPROVE_AUTHORIZATION_DOCUMENT, ['trxRefNumber'], (call): void => decide(call, 'Approved'))
answers.on('PUT', Endpoints.REJECT_AUTHORIZATION_DOCUMENT, ['trxRefNumber'], (call): void => decide(call, 'Rejected'))
