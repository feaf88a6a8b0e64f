import { Endpoints } from '../../../src/core/network/endpoints'
import type { CertificateGroup, Holdings } from '../../../src/features/casa/certificates/state'
import type { Receipt } from '../../../src/features/casa/shared/state'
import { answers, refuse } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { CERTIFICATE_PRICE, type Certificate, countOf, type Customer } from '../../bank/model'
import { dayOf } from '../../bank/statement'
import type { Fields } from '../../http/fields'
import { checkFunds, checkStanding, codes, MONTH, receiptOf, usableAccount } from './common'

export const OWN_STAFF = 'Velmora Bank'
const MOST_HELD = 500
const MOST_ENCASHED_ONLINE = 100

const numberIn = ({ number }: Certificate, place: number) => `${number}/${String(place).padStart(3, '0')}`

const groupOf = (certificate: Certificate, status: string): CertificateGroup => ({
  status,
  noOfCertificates: countOf([certificate]),
  transactionAmount: certificate.amount,
  presentValue: certificate.amount,
  certificateStartNum: numberIn(certificate, 1),
  certificateEndNum: numberIn(certificate, countOf([certificate])),
  issueDate: dayOf(certificate.bought),
})

export const nextDrawOf = (bank: Bank, { certificates }: Customer) => certificates[0]?.nextDraw ?? bank.clock() + MONTH

function orderIn(body: Fields) {
  const [count, amount] = [body.number('noOfCertificates'), body.number('amount')]
  if (!Number.isInteger(count) || count < 1 || amount !== count * CERTIFICATE_PRICE)
    refuse('INVALID_REQUEST', 'The amount is not that of the certificates.')
  return { count, amount }
}

answers.on(
  'GET',
  Endpoints.GET_VELMORA_TAVRINOR_ENDPOINT,
  [],
  ({ customer: { certificates, closed } }): Holdings => ({
    totalAmount: String(countOf(certificates) * CERTIFICATE_PRICE),
    exVmCert: countOf(certificates),
    typeList: [...certificates.map((one) => groupOf(one, 'A')), ...closed.certificates.map((one) => groupOf(one, 'E'))],
  }),
)

answers.on('GET', Endpoints.GET_NEXT_DRAW_DATE_ENDPOINT, [], ({ bank, customer }): number => nextDrawOf(bank, customer))

answers.on(
  'POST',
  Endpoints.CREATE_VELMORA_TAVRINOR_CERTIFICATE_ENDPOINT,
  [],
  ({ bank, customer, body, confirm }): Receipt => {
    body.assumed('noOfCertificates', 'amount', 'accountNumber', 'otp', 'challengeToken')
    confirm()
    checkStanding(customer)
    if (customer.facts.employer === OWN_STAFF) refuse(codes.userIsStaff)
    const { count, amount } = orderIn(body)
    if (countOf(customer.certificates) + count > MOST_HELD) refuse(codes.maxLimitOfVmCertificates)
    const from = usableAccount(customer, body.text('accountNumber'))
    checkFunds(from, amount)
    bank.pay(from, amount, 'Tavrinor certificates')
    const number = `VT${customer.facts.cif}${customer.nextOrder('certificates')}`
    customer.certificates.push({ number, amount, bought: bank.clock(), nextDraw: nextDrawOf(bank, customer) })
    return receiptOf(bank)
  },
)

answers.on('POST', Endpoints.ENCASH_VELMORA_TAVRINOR_CERTIFICATE_ENDPOINT, [], ({ bank, customer, body }): Receipt => {
  body.assumed('noOfCertificates', 'amount', 'accountNumber', 'certificateStartNum')
  const { count, amount } = orderIn(body)
  const group = customer.certificates.find((one) => numberIn(one, 1) === body.text('certificateStartNum'))
  if (!group || amount > group.amount) refuse('INVALID_REQUEST', 'These certificates are not held.')
  if (count > MOST_ENCASHED_ONLINE) refuse(codes.branchVMEncash)
  usableAccount(customer, body.text('accountNumber'), 'AED', codes.vtcMoneyIsNotActive).post({
    description: 'Tavrinor certificates encashed',
    amount,
  })
  if (amount === group.amount) customer.close('certificates', group)
  else group.amount -= amount
  return receiptOf(bank)
})
