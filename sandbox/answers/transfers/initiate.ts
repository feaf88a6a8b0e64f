/*
 * Books transfers and donations from the request the app sends. A route first picks
 * `initiateDonation` or `initiate`; the latter reads the body into an instruction, settles the
 * kind of transfer, asks for a one-time password where `needsCode` says so, and then has the book
 * carry out or schedule the order. Refusals have to come before the booking, and the transaction
 * number is used up only after it. `scheduleOf` and `morningOf` also serve changes to orders and
 * the prepared past transfers.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import {
  ChargeBearer,
  type Frequency,
  OTP_REQUIRED_ERROR_CODE,
  PAY_LATER,
  PAY_NOW,
  STANDING_INSTRUCTION,
  type TransferResult,
} from '../../../src/features/transfers/shared/vocabulary'
import { answers, assumed, type OpenRequest, refuse } from '../../answering'
import type { Customer } from '../../bank/model'
import { checkTransactionNumber, isCard, sourceOf } from '../../bank/sources'
import type { Fields } from '../../http/fields'
import { countryOf, QUICK_REMIT_COUNTRIES } from '../beneficiaries/countries'
import { beneficiaryOf, type Saved, TRANSFER_CODES } from '../beneficiaries/list'
import { charityOf, donate } from '../charities'
import { carryOut, type Instruction, numbersOf, schedule, type Schedule } from './book'
import { complete } from './lacks'
import { type Kind, purposes, quote } from './prices'

/** Booking a transfer, from every journey. */

/** Transfers in the UAE up to this amount in dirhams need no one-time password. */
const WITHOUT_CODE = 100

/**
 * Transfers between own accounts need no password, and those of kind `INFT` or `QRT` need one
 * whatever the amount. For the rest the limit itself is still free: 100 dirhams pass, 100.01 need
 * a password.
 */
export const needsCode = (kind: Kind, dirhams: number) =>
  kind !== 'WYVA' && (dirhams > WITHOUT_CODE || kind === 'INFT' || kind === 'QRT')

/** The kind of transfer depends on the beneficiary's account, whatever service type the request names. */
function kindOf({ serviceTypeCode, bankCountryISO = '' }: Saved, currency: string, isQuickRemit: boolean): Kind {
  if (!TRANSFER_CODES.includes(serviceTypeCode)) refuse('INVALID_REQUEST', 'This beneficiary is not paid by transfer.')
  // Quick remit is decided by the country alone, before the service type is considered.
  if (isQuickRemit)
    return QUICK_REMIT_COUNTRIES.includes(bankCountryISO) ? 'QRT' : refuse('TN-4004', 'Quick remit does not go there.')
  if (serviceTypeCode === 'WAVA') return 'WAVA'
  // A local beneficiary paid in another currency counts as an international transfer. Sending 50
  // dollars to a `LOCAL` beneficiary is therefore `INFT`, which also means that a password is
  // needed despite the small amount.
  return serviceTypeCode === 'LOCAL' && currency === 'AED' ? 'LOCAL' : 'INFT'
}

/** Reads the body of a transfer, or of a request for its price or eligibility. */
export function instructionOf(customer: Customer, body: Fields, isQuickRemit: boolean): Instruction {
  const source = sourceOf(customer, body.text('fromAccount'))
  const currency = body.text('currency')
  const id = body.text('beneficiaryId', '')
  // A beneficiary takes precedence over `toAccount`, which is read only when no beneficiary is
  // named and must then be one of the customer's own accounts.
  const beneficiary = id ? beneficiaryOf(customer, id) : undefined
  const country = beneficiary?.bankCountryISO ?? ''
  // A transfer to an own account has no country here, so a card is refused for it as well.
  if (isCard(source) && !['AE', 'IN', 'PK'].includes(country)) refuse('TN-5001', 'A card cannot pay there.')
  // An unknown charge bearer or purpose is left undefined rather than refused; `initiate` decides
  // whether a missing purpose matters. A purpose matches by code or by description, and the first
  // match wins.
  return {
    source,
    beneficiary,
    ownAccount: beneficiary ? undefined : customer.account(body.text('toAccount')),
    kind: beneficiary ? kindOf(beneficiary, currency, isQuickRemit) : 'WYVA',
    amount: body.number('amount'),
    currency,
    receives: beneficiary && isQuickRemit ? countryOf(country).nativeCurrency : undefined,
    chargeBearer: Object.values(ChargeBearer).find((one) => one === body.text('chargeBearer', '')),
    dealNumber: body.text('dealNumber', '') || undefined,
    promoCode: body.text('promoCode', '') || undefined,
    // Some lists of purposes contain no codes.
    purpose: purposes.find(
      (one) => one.purposeCode === body.text('purposeCode', '') || one.purposeDesc === body.text('purposeDesc', ''),
    ),
    note: body.text('paymentNote', '') || undefined,
  }
}

const frequencies: Frequency[] = ['WEEKLY', 'FORTNIGHTLY', 'MONTHLY', 'QUARTERLY']
/** Scheduled orders run at eight in the morning, UAE time. */
export const morningOf = (day: string) => Date.parse(`${day}T04:00:00Z`)

/**
 * A single order needs only a start day, and any end date or frequency in the body is ignored. A
 * standing order must have all three, and its frequency must be one of the four listed. The times
 * are 04:00 UTC, which is eight in the morning in the UAE.
 */
export function scheduleOf(body: Fields, isStanding: boolean): Schedule {
  const starts = morningOf(body.text('startDate'))
  if (!isStanding) return { starts }
  const frequency = frequencies.find((one) => one === body.text('frequency')) ?? refuse('INVALID_REQUEST')
  return { starts, ends: morningOf(body.text('endDate')), frequency }
}

type Request = Pick<OpenRequest, 'bank' | 'body' | 'confirm'> & { customer: Customer }

function initiateDonation({ bank, customer, body, confirm }: Request): TransferResult {
  const codes = ['otp?', 'challengeToken?']
  body.only('fromAccount', 'toAccount', 'amount', 'currency', 'serviceType', 'finTxnNo', 'beneficiaryId', ...codes)
  // The number is checked now, but the function that uses it up is called only after the donation
  // is made. A refusal that asks for a password therefore leaves it unused, and the app can send
  // the request again.
  const useNumber = checkTransactionNumber(customer, body.text('finTxnNo'))
  // A donation follows the rule for transfers within the bank, so more than 100 needs a password.
  // The amount is taken as dirhams without conversion.
  if (body.text('otp', '')) confirm()
  else if (needsCode('WAVA', body.number('amount')))
    refuse(OTP_REQUIRED_ERROR_CODE, 'This donation needs a one-time password.')
  const { reference } = donate(bank, customer, body)
  useNumber()
  return { mwReferenceNo: reference }
}

/**
 * A question mark at the end marks a field as optional. The split is on any white space because
 * the text runs over several lines.
 */
const FIELDS = `finTxnNo fromAccount toAccount? beneficiaryId? amount currency purposeCode? purposeDesc? chargeBearer?
  paymentNote? sourceOfFund? dealNumber? promoCode? orderType? startDate? endDate? frequency? beneficiaryDetails? otp?
  challengeToken?`.split(/\s+/)

function initiate({ bank, customer, body, confirm }: Request, isQuickRemit: boolean): TransferResult {
  body.assumed(...FIELDS, isQuickRemit ? 'gatewayType?' : 'serviceType')
  const useNumber = checkTransactionNumber(customer, body.text('finTxnNo'))
  const instruction = instructionOf(customer, body, isQuickRemit)
  const { kind, purpose, amount, currency, beneficiary } = instruction
  if (kind !== 'WYVA' && kind !== 'WAVA' && !purpose) refuse('INVALID_REQUEST', 'The purpose is missing.')
  // A password that was sent is checked against the amount, currency and payee, even if none was
  // needed. Without one, the limit is compared with the quoted value in dirhams, not with the
  // amount in the transfer currency.
  if (body.text('otp', '')) confirm({ amount, currency, payee: [beneficiary?.fullName, beneficiary?.nickname] })
  else if (needsCode(kind, quote(customer, instruction).dirhams))
    refuse(OTP_REQUIRED_ERROR_CODE, 'This transfer needs a one-time password.')

  const orderType = body.text('orderType', PAY_NOW)
  if (orderType !== PAY_NOW && orderType !== PAY_LATER && orderType !== STANDING_INSTRUCTION) refuse('INVALID_REQUEST')
  // From here on the order exists, so every check that can refuse the transfer belongs above or
  // inside this expression.
  const order =
    orderType === PAY_NOW
      ? carryOut(bank, customer, instruction)
      : schedule(bank, customer, instruction, orderType, scheduleOf(body, orderType === STANDING_INSTRUCTION))
  useNumber()
  // Corrected beneficiary details are stored only once the order has been accepted, so a refused
  // transfer does not change the beneficiary.
  if (instruction.beneficiary) complete(instruction.beneficiary, body)
  const { reference, quickRemit } = numbersOf(order)
  if (isQuickRemit) return { status: order.status, orderId: quickRemit }
  // An immediate transfer between own accounts also reports the reference of the first entry in
  // the source's transactions. This has to be read after `carryOut`, which makes the booking;
  // other transfers leave the field undefined.
  const booking = kind === 'WYVA' && orderType === PAY_NOW ? instruction.source.transactions[0] : undefined
  return { transactionRefNo: reference, mwReferenceNo: booking?.reference, ...assumed({ status: order.status }) }
}

// A request that names a charity becomes a donation and skips the purpose, the quote and
// scheduling.
answers.on(
  'POST',
  Endpoints.MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT,
  [],
  (request): TransferResult => (charityOf(request.body) ? initiateDonation(request) : initiate(request, false)),
)
answers.on(
  'POST',
  Endpoints.MONEY_TRANSFER_INITIATE_TRANSFER_QR_ENDPOINT,
  [],
  (request): TransferResult => initiate(request, true),
)
