/*
 * Turns a finished application into a customer with an account, then lets that customer book an
 * appointment and choose sign-in details. Opening the account gathers what the earlier steps left
 * in the saved application, admits the applicant and records the result there, which closes the
 * application to further changes. Booking and sign-in both need the customer from that first
 * request. Booked slots are shared across a bank, while the name for the card waits per customer
 * until a booking issues the card.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { DayOfSlots } from '../../../src/features/casa/onboarding/appointment/state'
import type { AccountCreated } from '../../../src/features/casa/onboarding/customerRecord'
import { answers, controls, refuse, remember } from '../../answering'
import { admit, giveCredentials } from '../../bank/applicants'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { cardProducts, issueCard, openAccount } from '../../bank/products'
import { dayOf } from '../../bank/statement'
import { readSecrets } from '../../crypto/keys'
import { activationOf } from '../identity/activation'
import { type Application, provenApplication } from './applications'
import { firstAccounts } from './products'

/**
 * The keys are also offered as choices of the screening control, so a new entry here becomes
 * selectable there and refuses with its code.
 */
const refusals: Record<string, string> = {
  'Is on the blacklist': 'E_JOURNEY_ACCOUNT_BLACKLISTED',
  'Must come to a branch': 'E_JOURNEY_NOT_ALLOWED_L3_CUSTOMER',
  'Has a blocked record': 'E_CASA_JOURNEY_CIF_ALREADY_EXIST',
  'Holds this account': 'E_CASA_JOURNEY_ACC_ALREADY_HOLD',
  'Is known by another number': 'E_JOURNEY_REGESTED_MOBILE_MISMATCH',
  'Has an invalid number on record': 'E_JOURNEY_REGESTED_MOBILE_INVALID',
}
/**
 * The first two choices have no entry among the refusals, so with them the opening goes on.
 */
const screening = controls.choice('Applicant for a first account', [
  'Passes',
  'Is a high risk',
  ...Object.keys(refusals),
])

/**
 * Filled when the account is opened and read when the card is issued, two separate requests.
 */
const nameOnCard = remember((_customer: Customer) => ({ holder: '' }))
const customerOf = ({ applicant }: Application) =>
  applicant.customer ?? refuse('INVALID_REQUEST', 'The account must come first.')

answers.open('POST', Endpoints.CASA_CREATE_ACCOUNT, [], (request): AccountCreated => {
  const { bank, body } = request
  body.only(
    ...[
      'debitCardName',
      'nameOnPassport',
      'sourceBranchId',
      'sourceBranch',
      'addressDetailsDto',
      'deliveryAddressType',
    ],
    ...['industriesApplicable', 'area?', 'deviceId', 'doNotCall', 'channelIndemnity', 'udaFlag'],
  )
  const { saved, document, applicant, appRefId, mobile, email } = provenApplication(request)
  // Stops a repeated request from admitting the applicant and opening an account a second time.
  if (saved.accountCreated) return refuse('E_CASA_COMPLETED_STATUS_NOT_ALLOWED', 'The account is open already.')
  const { employmentDetailsDto: work, taxDetailsDto: tax } = saved
  const offer = firstAccounts.get(saved.selectedProdCode ?? '')
  // The country of birth is cleared by each new upload of the Emirates ID, so it must be confirmed
  // again before this passes.
  if (!offer || !work || !document || !saved.countryOfBirth || !saved.wealthInfo || !tax)
    return refuse('INVALID_REQUEST', 'A step of the application is missing.')
  if (!body.flag('udaFlag')) refuse('INVALID_REQUEST', 'The terms are not accepted.')
  const refusal = refusals[screening(bank)]
  if (refusal) refuse(refusal)

  const branch = body.text('sourceBranch')
  // Takes the city from the first address in the list. An empty list is refused here, before a
  // customer exists.
  const city = (body.list('addressDetailsDto')[0] ?? refuse('INVALID_REQUEST', 'The address is missing.')).text(
    'emirate',
  )
  const job = { employer: work.companyName, salary: work.salary }
  // Later entries win: the job, segment and proven contact details replace fields of the same name
  // from the document.
  const customer = admit(bank, applicant, { ...document.holder, ...job, segment: offer.segment, mobile, email, city })
  const account = openAccount(customer, offer.product, bank.clock, { branch })
  // The offer decides both: CURNEW gives a CURRENT account with a cheque book, SAVOZA a SAVINGS
  // account without one.
  Object.assign(account, { kind: offer.isCurrent ? 'CURRENT' : 'SAVINGS', hasChequeBook: offer.isCurrent })
  nameOnCard(customer).holder = body.text('debitCardName', customer.facts.name).toUpperCase()

  // One truthy FATCA answer is enough, and missing answers count as none.
  const isUsPerson = Object.values(tax.fatcaDetailsDto ?? {}).some(Boolean)
  // Once this is set, openApplication refuses further changes to the steps. High risk follows from
  // the control, a US person or at least one listed industry.
  saved.accountCreated = {
    accountNo: account.number,
    ibanNumber: account.iban,
    cif: customer.facts.cif,
    appRefId,
    key: applicant.token,
    hasDigitalProfile: false,
    isHighRisk: screening(bank) === 'Is a high risk' || isUsPerson || Boolean(work.businessIndustriesList?.length),
  }
  return saved.accountCreated
})

// Appointments

const TIMES = [
  ['09:00', '12:00'],
  ['12:00', '15:00'],
  ['15:00', '18:00'],
] as const
/**
 * One set serves all days because an id is the digits of the date followed by the index in TIMES:
 * the slot at 12:00 ends in 1.
 */
const bookedSlots = remember((_bank: Bank) => new Set<number>())

/** The week from tomorrow on; there are no appointments on Sundays. */
const freeDays = (bank: Bank): Required<DayOfSlots>[] =>
  Array.from({ length: 7 }, (_, later) => dayOf(bank.clock() + (later + 1) * DAY)).map((date) => ({
    date,
    slots: (new Date(date).getUTCDay() ? TIMES : [])
      .map(([timeslotStart, timeslotEnd], at) => ({
        casaTimeSlotId: Number(date.replaceAll('-', '') + at),
        timeslotStart,
        timeslotEnd,
      }))
      .filter(({ casaTimeSlotId }) => !bookedSlots(bank).has(casaTimeSlotId)),
  }))

answers.open(
  'GET',
  Endpoints.CASA_GET_TIME_SLOTS_ENDPOINT('LAT', 'LNG'),
  ['LAT', 'LNG'],
  (request): { timeslots: DayOfSlots[] } => {
    // Called just for its refusal; neither the application nor the coordinates change the slots
    // offered.
    provenApplication(request)
    return { timeslots: freeDays(request.bank) }
  },
)

answers.open('POST', Endpoints.CASA_BOOK_APPOINTMENT, [], (request): void => {
  const { bank, body } = request
  body.only('appointmentSlotId', 'debitCardRequired')
  const application = provenApplication(request)
  const customer = customerOf(application)
  if (application.saved.appointment) refuse('E_CASA_COMPLETED_STATUS_NOT_ALLOWED', 'An appointment is booked already.')
  const id = body.number('appointmentSlotId')
  // Gives each slot its own date, which the search below would otherwise lose.
  const free = freeDays(bank).flatMap(({ date, slots }) => slots.map((slot) => ({ date, ...slot })))
  // Searches the same list that the applicant is offered, so a booked slot, a Sunday and a day
  // outside the week are all refused alike.
  const slot = free.find(({ casaTimeSlotId }) => casaTimeSlotId === id) ?? refuse('E_CASA_SLOT_NOT_AVAILABLE')
  bookedSlots(bank).add(id)
  application.saved.appointment = { date: slot.date, fromTime: slot.timeslotStart, toTime: slot.timeslotEnd }
  // The slot times are local, four hours ahead of UTC: 09:00 is stored as the instant 05:00 UTC.
  activationOf(customer).visit = Date.parse(`${slot.date}T${slot.timeslotStart}+04:00`)

  // Without a card the booking is already complete at this point.
  if (!body.flag('debitCardRequired')) return
  const { segment } = customer.facts
  // CONV_GOLD and ISLAMIC_GOLD get the gold card; CONV and ISLAMIC fall through to the plain one.
  const card =
    segment === 'OZA' ? cardProducts.ozaDebit : segment.endsWith('GOLD') ? cardProducts.goldDebit : cardProducts.debit
  issueCard(customer, card, bank.clock, { accountNumber: customer.accounts[0]?.number, ...nameOnCard(customer) })
})

answers.open('POST', Endpoints.CASA_CREATE_SIGN_IN, [], (request): { signup: string } => {
  const { bank, body } = request
  body.only('userId', 'encAesKey', 'password')
  const customer = customerOf(provenApplication(request))
  // Takes the last of the secrets read. No result and an empty list are both refused.
  const password =
    readSecrets(body.text('encAesKey'), body.text('password'))?.at(-1) ?? refuse('E_CREATE_USERNAME_FAILED')
  giveCredentials(bank, customer, { userName: body.text('userId'), password })
  customer.access.previousSignIn = bank.clock()
  return { signup: 'Success' }
})
