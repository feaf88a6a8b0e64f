import { Endpoints } from '../../../src/core/network/endpoints'
import type { IbanDetails } from '../../../src/features/beneficiaries/bankSearch/state'
import type { Beneficiary } from '../../../src/features/beneficiaries/shared/vocabulary'
import type { BeneficiarySection, ServiceType } from '../../../src/features/beneficiaries/state'
import { answers, assumed, type CustomerRequest, refuse } from '../../answering'
import type { Customer } from '../../bank/model'
import { cancel, ordersOf } from '../transfers/book'
import { checkIban } from './banks'
import { checkDetails, checkUnique, FIELDS, localBankOf, readDetails, serviceOf } from './checks'
import { QUICK_REMIT_COUNTRIES } from './countries'
import { OWN_BANK } from './directory'
import {
  addBeneficiary,
  beneficiariesOf,
  beneficiaryOf,
  COOLING_PERIOD,
  recordOf,
  type Saved,
  TRANSFER_CODES,
} from './list'

/** Listing, adding, changing, activating and deleting beneficiaries of every kind. */

const isQuickRemit = ({ serviceTypeCode }: Saved) => serviceTypeCode.startsWith('QR')
const takesQuickRemit = (one: Saved) =>
  isQuickRemit(one) || QUICK_REMIT_COUNTRIES.slice(2).includes(one.bankCountryISO ?? '')

answers.on(
  'GET',
  Endpoints.MY_MONEY_TRANSFER_BENEFICIARES_ENDPOINT,
  ['typeParam'],
  ({ bank, customer, params }): BeneficiarySection[] | Beneficiary[] => {
    const all = beneficiariesOf(customer).filter((one) => TRANSFER_CODES.includes(one.serviceTypeCode))
    const records = (list: Saved[]) => list.map((one) => recordOf(one, bank.clock()))
    if (params.typeParam === 'quick-remit') return records(all.filter(takesQuickRemit))
    return ['WAVA', 'LOCAL', 'INFT']
      .map((code) => ({ sectionLabel: code, data: records(all.filter((one) => one.serviceTypeCode === code)) }))
      .filter(({ data }) => data.length)
  },
)

answers.on(
  'GET',
  Endpoints.MONEY_TRANSFER_BENEFICIARIES_ENDPOINT,
  ['{type}', 'activationStatus'],
  ({ bank, customer, params }): Beneficiary[] =>
    beneficiariesOf(customer)
      .filter((one) => (params.type === 'QRT' ? takesQuickRemit(one) : one.serviceTypeCode === params.type))
      .map((one) => recordOf(one, bank.clock()))
      .filter(({ status }) => status === params.activationStatus),
)

answers.on('GET', Endpoints.MONEY_TRANSFER_SERVICE_TYPE_ENDPOINT, [], (): ServiceType[] => [
  { serviceTypeCode: 'WAVA' },
  { serviceTypeCode: 'LOCAL', subTypes: ['LOCAL', 'LOCAL-NON-AED'] },
  { serviceTypeCode: 'INFT' },
  { serviceTypeCode: 'QRT' },
])

answers.on(
  'GET',
  Endpoints.BILL_PAYMENT_DETECTION_ENDPOINT,
  ['beneficiaryId'],
  ({ bank, customer, params }): Partial<Beneficiary> => {
    const { id, nickname, status, activeAfterDuration, coolingLimitAmount, coolingLimitCount, currency, swiftCode } =
      recordOf(beneficiaryOf(customer, params.beneficiaryId), bank.clock())
    return {
      id,
      nickname,
      status,
      activeAfterDuration,
      coolingLimitAmount,
      coolingLimitCount,
      currency,
      ...assumed({ swiftCode }),
    }
  },
)

answers.on('POST', Endpoints.FETCH_IBAN_DETAILS_ENDPOINT, [], ({ bank, customer, body }): IbanDetails => {
  const accountNumber = body.text('accountNumber')
  const serviceTypeCode = body.text('serviceTypeCode', 'LOCAL')
  checkIban(accountNumber, 'AE')
  const { bankName, swiftCode } = localBankOf(accountNumber)
  if (bankName === OWN_BANK) refuse(serviceTypeCode === 'local' ? 'BN-4012' : 'BN-4036', 'This IBAN is one of ours.')
  const saved = beneficiariesOf(customer).find(
    (one) => one.accountNumber === accountNumber && one.serviceTypeCode === 'LOCAL',
  )
  return saved ? recordOf(saved, bank.clock()) : { accountNumber, serviceTypeCode, bankName, swiftCode }
})

const endOfCooling = (code: string, now: number) => now + (serviceOf(code)?.coolingPeriod ?? COOLING_PERIOD)

/** For transfers the one-time password is required immediately; others can be saved as a draft without it. */
function add(request: CustomerRequest, fixed?: object) {
  const { bank, customer, body, confirm } = request
  body.assumed(...FIELDS, 'otp?', 'challengeToken?')
  const requested = { ...readDetails(body), ...fixed }
  const isConfirmed = TRANSFER_CODES.includes(requested.serviceTypeCode) || Boolean(body.text('otp', ''))
  if (isConfirmed) confirm()
  const details = checkDetails(requested, request)
  checkUnique(customer, details)
  const now = bank.clock()
  const activeFrom = isConfirmed ? endOfCooling(details.serviceTypeCode, now) : 'DRAFT'
  return recordOf(addBeneficiary(customer, { ...details, activeFrom }, now), now)
}

answers.on('POST', Endpoints.ADD_EDIT_BENEFICIARY_ENDPOINT, [], (request): Beneficiary => add(request))

answers.on(
  'POST',
  Endpoints.MONEY_TRANSFER_NON_AED_WITHIN_UAE_BENEFICIARIES_ENDPOINT,
  [],
  (request): Beneficiary => add(request, { serviceTypeCode: 'INFT', bankCountryISO: 'AE' }),
)

function cancelScheduled(customer: Customer, { id }: Saved) {
  for (const order of ordersOf(customer))
    if (order.beneficiary?.id === id && order.status === 'SCHEDULED') cancel(order)
}

/** A changed account number restarts the cooling period, as for a new beneficiary. */
answers.on('PUT', Endpoints.ADD_EDIT_BENEFICIARY_ENDPOINT, [], (request): Beneficiary => {
  const { bank, customer, body, confirm } = request
  body.assumed(...FIELDS, 'otp', 'challengeToken')
  confirm()
  const saved = beneficiaryOf(customer, body.text('existingBeneficiaryId'))
  const details = checkDetails(readDetails(body), request)
  checkUnique(customer, details, saved)
  const now = bank.clock()
  const isOther = details.accountNumber !== saved.accountNumber || details.bankName !== saved.bankName
  if (body.flag('cancelPayLaterSI')) cancelScheduled(customer, saved)
  if (isOther) {
    // Past transfers keep the account that they went to. Scheduled ones go to the new one.
    for (const order of ordersOf(customer))
      if (order.beneficiary === saved && order.status !== 'SCHEDULED') order.beneficiary = { ...saved }
    Object.assign(saved, { activeFrom: endOfCooling(details.serviceTypeCode, now), paidWhileCooling: [] })
  } else details.serviceTypeCode = saved.serviceTypeCode
  return recordOf(Object.assign(saved, details), now)
})

answers.on('PUT', Endpoints.NICK_NAME_BENEFICIARY_ENDPOINT, [], ({ bank, customer, body }): Beneficiary => {
  body.only('id', 'nickname', 'serviceTypeCode?')
  const saved = beneficiaryOf(customer, body.text('id'))
  const nickname = body.text('nickname').trim()
  checkUnique(customer, { ...saved, nickname }, saved)
  return recordOf(Object.assign(saved, { nickname }), bank.clock())
})

answers.on(
  'POST',
  Endpoints.ACTIVATE_BENEFICIARY_BY_ID_ENDPOINT,
  ['beneficiaryId'],
  ({ bank, customer, params, body, confirm }): Beneficiary => {
    body.only('otp', 'challengeToken')
    confirm()
    const saved = beneficiaryOf(customer, params.beneficiaryId)
    if (typeof saved.activeFrom === 'string') saved.activeFrom = endOfCooling(saved.serviceTypeCode, bank.clock())
    return recordOf(saved, bank.clock())
  },
)

answers.on(
  'PUT',
  Endpoints.DELETE_BENEFICIARY_BY_ID_ENDPOINT,
  ['beneficiaryId'],
  ({ customer, params, body, confirm }): void => {
    body.only('cancelPayLaterSI?', 'otp', 'challengeToken')
    confirm()
    const list = beneficiariesOf(customer)
    const saved = beneficiaryOf(customer, params.beneficiaryId)
    cancelScheduled(customer, saved)
    list.splice(list.indexOf(saved), 1)
  },
)
