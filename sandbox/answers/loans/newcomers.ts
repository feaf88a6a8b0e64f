/*
 * Takes a person who is not yet a customer from a mobile number to a bank account with a loan. A
 * one-time password ties the visit to a new or saved application, which the product and identity
 * steps then fill. Once the offer is accepted, acceptedOf lets the later steps through: account,
 * appointment, documents and finally credentials, which turn the applicant into a customer and
 * issue the loan. The handlers share the applications in the bank's list and the visit of the
 * applicant, so what one step stores decides whether the next is refused.
 */
import { randomUUID } from 'node:crypto'
import { ROUTE_LOANS_RESUME_APPLICATION } from '../../../src/core/navigation/routeNames'
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type {
  CodeAnswer,
  EidConfirmation,
  getProductType,
  LandingStatus,
  LoanDocument,
} from '../../../src/features/loans/newToBank/state'
import type { ReadCard } from '../../../src/features/loans/newToBank/eidReading'
import type { ListedSlot } from '../../../src/features/loans/newToBank/slotDays'
import { answers, assumed, controls, type OpenRequest, refuse } from '../../answering'
import { admit, giveCredentials, ownerOf } from '../../bank/applicants'
import type { Bank } from '../../bank/Bank'
import { DAY } from '../../bank/numbers'
import { accountProducts, cardProducts, issueCard, openAccount } from '../../bank/products'
import { checkNewcomer, documentShown, readingOf } from '../../bank/specimens'
import { dayOf } from '../../bank/statement'
import { readSecrets } from '../../crypto/keys'
import { type NewApplication, newApplicationOf, newApplications, visitOf } from './applications'
import { issue } from './issue'

const paperwork = controls.choice('Documents of a newcomer’s loan', ['Approved at once', 'Go to the back office'])

controls.show('Links to saved loan applications', (bank) =>
  newApplications(bank).map(({ newcomer }) => ({
    text: `Prelogin/${ROUTE_LOANS_RESUME_APPLICATION}?uuid=${newcomer.uuid}`,
  })),
)
controls.button('Revise the newest loan offer of a newcomer', (bank) => {
  const application = newApplications(bank).findLast(({ newcomer }) => newcomer.offerStatus !== 'PENDING')
  // Dropping the terms along with the status makes acceptedOf refuse until new terms have been
  // checked and accepted.
  if (application) Object.assign(application, { terms: undefined }).newcomer.offerStatus = 'REVISED'
})

// The one-time password

type Sent = { token: string; maskedMobileNumber: string }

const masked = (mobile: string) => `+971 ** *** ${mobile.slice(-4)}`

/**
 * Takes 12 digits that begin with 9715, such as 971501234567, without a plus sign. The number is
 * kept in the visit next to the challenge, so that validation goes by the number the code was sent
 * to and not by one in the request. A new code replaces the earlier one.
 */
function sendCode({ bank, applicant }: Pick<OpenRequest, 'bank' | 'applicant'>, mobile: string): Sent {
  if (!/^9715\d{8}$/.test(mobile)) refuse('INVALID_REQUEST', 'This is no mobile number of the UAE.')
  visitOf(applicant).code = { mobile, ...bank.otp.send(mobile, 'Loan application', 'LOANS') }
  return { token: applicant.token, maskedMobileNumber: masked(mobile) }
}

/**
 * An application that was never saved counts as saved until 0, so it cannot be resumed.
 */
const isKept = (bank: Bank, { savedUntil = 0 }: NewApplication) => savedUntil > bank.clock()

const savedUnder = (bank: Bank, uuid: string) =>
  newApplications(bank).find(({ newcomer }) => newcomer.uuid === uuid) ??
  refuse('NO_APPLICATION', 'There is no such application.')

for (const endpoint of [Endpoints.LOANS_GENERATE_OTP, Endpoints.LOANS_OTP_REGENERATE])
  answers.open('POST', endpoint, [], (request): Sent => {
    request.body.assumed('mobileNumber')
    return sendCode(request, request.body.text('mobileNumber'))
  })

for (const endpoint of [Endpoints.LOANS_RESUME_OTP_GENERATE, Endpoints.LOANS_RESUME_OTP_REGENERATE])
  answers.open('POST', endpoint, ['{uuid}'], (request): Sent => {
    request.body.assumed('maskedMobileNumber?', 'uuid?')
    const application = savedUnder(request.bank, request.params.uuid)
    if (!isKept(request.bank, application)) refuse('OFFER_EXPIRED', 'The offer has expired.')
    return sendCode(request, application.newcomer.mobile)
  })

for (const endpoint of [Endpoints.LOANS_DEDUPE_OTP_GENERATE, Endpoints.LOANS_DEDUPE_OTP_REGENERATE])
  answers.open('POST', endpoint, [], (request): Sent => {
    request.body.assumed('maskedMobileNumber')
    // Set by the identity step when the same person has a saved application under another number.
    // The code goes to that number, and validating it switches the visit to that application.
    const earlier = visitOf(request.applicant).earlier ?? refuse('NO_APPLICATION', 'No earlier application was found.')
    return sendCode(request, earlier.newcomer.mobile)
  })

for (const endpoint of [
  Endpoints.LOANS_OTP_VALIDATE,
  Endpoints.LOANS_RESUME_OTP_VALIDATE,
  Endpoints.LOANS_DEDUPE_OTP_VALIDATE,
])
  answers.open('POST', endpoint, [], ({ bank, applicant, body }): CodeAnswer & { token: string } => {
    body.assumed('otp', 'mobileNumber?', 'maskedMobileNumber?', 'uuid?')
    const visit = visitOf(applicant)
    const { mobile, challengeToken } = visit.code ?? refuse('INVALID_REQUEST', 'No code was sent.')
    // The code is checked before the number is looked up, so whether a customer has this number is
    // told only after the right code.
    bank.otp.check(challengeToken, body.text('otp'), 'LOANS')
    if (bank.customers.some(({ facts }) => facts.mobile === mobile))
      refuse('E_JOURNEY_ACCOUNT_ALREADY_EXIST', 'A customer has this number.')
    // The newest kept application of this number is continued; otherwise a new one begins. A new
    // one gets an applicant of its own, apart from the one whose token this visit carries. An
    // application that was never saved is not found here, so validating again starts another one.
    const saved = newApplications(bank).findLast((one) => one.newcomer.mobile === mobile && isKept(bank, one))
    const application = saved ?? {
      productType: 'CONVENTIONAL',
      newcomer: { uuid: randomUUID(), mobile, applicant: bank.applicant(), offerStatus: 'PENDING', files: new Map() },
    }
    if (!saved) newApplications(bank).push(application)
    visit.application = application
    return {
      token: applicant.token,
      data: { otpValid: true },
      ...assumed({
        uuid: application.newcomer.uuid,
        resume: Boolean(saved),
        productType: application.productType,
      }),
    }
  })

// Product, identity and address

answers.open(
  'GET',
  Endpoints.LOANS_PRODUCT_SELECTION,
  ['{uuid}'],
  ({ bank, params }): ResponseOf<typeof getProductType> => ({ productType: savedUnder(bank, params.uuid).productType }),
)

answers.open('POST', Endpoints.POST_CUSTOMER_PRODUCT_TYPE, [], (request): void => {
  request.body.only('productType')
  newApplicationOf(request).productType = request.body.text('productType') === 'ISLAMIC' ? 'ISLAMIC' : 'CONVENTIONAL'
})

answers.open('POST', Endpoints.LOANS_POST_SELLER_ID, [], (request): void => {
  request.body.assumed('sellerId?')
  const sellerId = request.body.text('sellerId', '')
  if (sellerId && !sellerId.startsWith('7')) refuse('INVALID_SELLER_ID', 'The numbers of our sellers begin with 7.')
  newApplicationOf(request).newcomer.sellerId = sellerId
})

answers.open('POST', Endpoints.POST_OCR_PROCESS, [], (request): ReadCard => {
  request.body.only('documentType', 'frontImage', 'backImage')
  const { newcomer } = newApplicationOf(request)
  const shown = documentShown(request)
  // Runs before the assignment, so a document it refuses does not replace the one shown before.
  checkNewcomer(request.bank, shown)
  newcomer.shown = shown
  const { name_front, gender, nationality_code, identity_number, birth_date, expiry_date } = readingOf(shown)
  return assumed({ name_front, gender, nationality_code, identity_number, birth_date, expiry_date })
})

answers.open('POST', Endpoints.POST_OCR_CONFIRM, [], (request): EidConfirmation => {
  const { bank, body } = request
  body.assumed('name', 'gender', 'nationality', 'emiratesId', 'dateOfBirth', 'expiryDate')
  const application = newApplicationOf(request)
  const { holder } = application.newcomer.shown ?? refuse('INVALID_REQUEST', 'No document was read.')
  // The specimen document has a new number at each visit, so earlier applications are found by name and date of birth.
  const earlier = newApplications(bank).findLast((one) => {
    const { shown, applicant } = one.newcomer
    const isSame = shown?.holder.name === holder.name && shown.holder.born === holder.born
    // Applications that have expired, or whose applicant is a customer already, cannot be taken up
    // again and do not count as a match.
    return isSame && one !== application && isKept(bank, one) && !applicant.customer
  })
  visitOf(request.applicant).earlier = earlier
  // On a match the person is not stored. The answer gives the masked number under which the
  // earlier application can be continued.
  if (earlier) return assumed({ savedUnder: masked(earlier.newcomer.mobile) })
  // The request can correct name, nationality and gender. Date of birth and Emirates ID stay those
  // of the document that was read, although the request carries them too.
  application.person = {
    ...holder,
    name: body.text('name'),
    nationality: body.text('nationality'),
    gender: body.text('gender') === 'M' ? 'M' : 'F',
  }
  return {}
})

answers.open('POST', Endpoints.CAPTURE_ADDRESS_DETAIL, [], (request): void => {
  newApplicationOf(request)
  request.body.assumed('area', 'building', 'flat', 'geometry?', 'employerName?')
})

// The salary account

function acceptedOf(request: Pick<OpenRequest, 'applicant'>) {
  const application = newApplicationOf(request)
  const { terms, newcomer } = application
  // The result is a copy in which terms are known to be set. Its newcomer is still the shared
  // object, so callers can write to that, but a field assigned on the copy itself would be lost.
  return terms && newcomer.offerStatus === 'COMPLETED'
    ? { ...application, terms }
    : refuse('NO_APPLICATION', 'No offer was accepted.')
}

/**
 * Looks six days ahead, leaves out Sunday by UTC and offers four hours a day: 24 slots if today is
 * a Sunday and otherwise 20, less those taken. The id is made of date and hour, so it stays the
 * same between calls and can be compared with earlier bookings.
 */
function slotsOf(bank: Bank, own?: NewApplication['newcomer']): ListedSlot[] {
  // The applicant's own booking is not counted as taken, so it stays in the list when the
  // appointment is changed.
  const taken = newApplications(bank).map(
    ({ newcomer }) => newcomer !== own && newcomer.account?.appointment?.timeslotId,
  )
  const days = [1, 2, 3, 4, 5, 6]
    .map((day) => bank.clock() + day * DAY)
    .filter((time) => new Date(time).getUTCDay() !== 0)
  return days
    .map(dayOf)
    .flatMap((date) =>
      [10, 11, 13, 14].map((hour) => ({
        timeslotId: `${date}T${hour}`,
        timeslotStart: `${hour}:00`,
        timeslotEnd: `${hour + 1}:00`,
        ...assumed({ date }),
      })),
    )
    .filter(({ timeslotId }) => !taken.includes(timeslotId))
}

answers.open('POST', Endpoints.LOANS_NTB_SEND_KFS, [], (request): void => {
  request.body.only()
  acceptedOf(request)
})
answers.open('GET', Endpoints.LOANS_CASA_APPOINTMENT_SLOTS, [], (request): ListedSlot[] =>
  slotsOf(request.bank, acceptedOf(request).newcomer),
)

answers.open('POST', Endpoints.LOANS_CASA_ACCOUNT, [], (request): void => {
  request.body.assumed('fatca', 'debitCardNeeded')
  const { newcomer } = acceptedOf(request)
  // The account object is replaced below, which would drop a booked appointment, so a booking
  // closes this step.
  if (newcomer.account?.appointment) refuse('INVALID_REQUEST', 'A visit for this account is booked already.')
  newcomer.account = { debitCardNeeded: request.body.flag('debitCardNeeded') }
})

answers.open('POST', Endpoints.LOANS_CASA_BOOK_APPOINTMENT, [], (request): void => {
  request.body.assumed('timeslotId')
  const { newcomer } = acceptedOf(request)
  const account = newcomer.account ?? refuse('INVALID_REQUEST', 'No account was asked for.')
  const timeslotId = request.body.text('timeslotId')
  // The time is looked up in a newly built list, so a slot taken since it was shown is refused,
  // and the stored times come from the bank and not from the request.
  account.appointment =
    slotsOf(request.bank, newcomer).find((slot) => slot.timeslotId === timeslotId) ??
    refuse('SLOT_TAKEN', 'This time is not free.')
})

// Documents and credentials

function documentsOf({ terms, newcomer }: NewApplication): LoanDocument[] {
  // HEALTH becomes two forms and PDC_CHEQUE_2 is added at the end, so a lone HEALTH gives
  // HEALTH_FORM_1, HEALTH_FORM_2 and PDC_CHEQUE_2. Types ending in _2 are optional for
  // hasDocuments, so here HEALTH_FORM_1 alone completes the set. The order must stay stable,
  // because documents are deleted by index.
  const types = (terms?.documents ?? []).flatMap((code) =>
    code === 'HEALTH' ? ['HEALTH_FORM_1', 'HEALTH_FORM_2'] : code,
  )
  return [...types, 'PDC_CHEQUE_2'].map((documentType) => ({ documentType, ...newcomer.files.get(documentType) }))
}
const hasDocuments = (application: NewApplication) =>
  documentsOf(application).every(({ documentType, fileName }) => fileName || documentType.endsWith('_2'))

answers.open('GET', Endpoints.GET_NTB_JOURNEY_STATUS, [], ({ applicant }): LandingStatus => {
  const { application } = visitOf(applicant)
  if (!application) return { loanOffer: { status: 'PENDING' } }
  const { newcomer, terms } = application
  // Without terms the document list holds just the optional cheque and would pass as complete, so
  // documentsStatus asks for terms as well.
  return {
    loanOffer: {
      status: newcomer.offerStatus,
      ...assumed({ sellerId: newcomer.sellerId, amount: terms?.amount, installment: terms?.instalment }),
    },
    casaAccount: {
      status: newcomer.account?.appointment ? 'COMPLETED' : 'PENDING',
      ...assumed({ appointment: newcomer.account?.appointment }),
    },
    documentsStatus: terms && hasDocuments(application) ? 'COMPLETED' : 'PENDING',
  }
})

answers.open('GET', Endpoints.LOANS_GET_DOCUMENTS_LIST, [], (request): LoanDocument[] =>
  documentsOf(acceptedOf(request)).map(({ documentType, ...file }) => ({ documentType, ...assumed(file) })),
)

answers.open('POST', Endpoints.LOANS_UPLOAD_DOCUMENT, [], (request): void => {
  request.body.only('documentType', 'documentImage')
  const application = acceptedOf(request)
  const type = request.body.text('documentType')
  const { name, bytes } = request.body.file('documentImage')
  if (!documentsOf(application).some(({ documentType }) => documentType === type))
    refuse('INVALID_REQUEST', 'This document was not asked for.')
  application.newcomer.files.set(type, { fileName: name, fileSize: bytes.length })
})

answers.open('DELETE', Endpoints.LOANS_DELETE_DOCUMENT, ['{index}'], (request): void => {
  const application = acceptedOf(request)
  // The index counts in the full list, uploaded or not, so removing a file does not shift the
  // other documents.
  const { documentType } =
    documentsOf(application)[Number(request.params.index)] ?? refuse('INVALID_REQUEST', 'There is no such document.')
  application.newcomer.files.delete(documentType)
})

answers.open('POST', Endpoints.LOANS_CREATE_CREDENTIAL, [], (request): { data: { status: string } } => {
  const { bank, body } = request
  body.only('username', 'challengeToken', 'password')
  const application = acceptedOf(request)
  const { newcomer, person, employment, email, terms } = application
  const userName = body.text('username')
  const password =
    readSecrets(body.text('challengeToken'), body.text('password'))?.at(-1) ?? refuse('E_CREATE_USERNAME_FAILED')
  // This check and the next come before admit, because the steps after it create a customer,
  // credentials and an account that nothing here undoes. An applicant who is a customer already is
  // refused, so the loan is not issued twice.
  if (!person || !newcomer.account?.appointment || !hasDocuments(application) || newcomer.applicant.customer)
    return refuse('INVALID_REQUEST', 'The application is not ready for this, or past it.')
  if (ownerOf(bank, userName)) refuse('INVALID_REQUEST', 'This user name belongs to somebody else.')

  const isIslamic = application.productType === 'ISLAMIC'
  const customer = admit(bank, newcomer.applicant, {
    ...person,
    segment: isIslamic ? 'ISLAMIC' : 'CONV',
    mobile: newcomer.mobile,
    email,
    employer: employment?.employer,
    salary: employment?.income,
  })
  giveCredentials(bank, customer, { userName, password })
  // The account must exist before the loan is issued, since openLoan takes the customer's first
  // account.
  const account = openAccount(customer, accountProducts[isIslamic ? 'islamicCurrent' : 'current'], bank.clock)
  if (newcomer.account.debitCardNeeded)
    issueCard(customer, cardProducts.debit, bank.clock, { accountNumber: account.number })
  // Wrapped in a function so that it can run now or on approval. After a decline the customer
  // keeps the account and credentials but gets no loan.
  const book = () => issue(bank, customer, terms)
  if (paperwork(bank) === 'Approved at once') book()
  else bank.backOffice.ask('Documents of a newcomer’s loan', customer, { Approve: book, Decline: () => undefined })
  return { data: { status: 'success' } }
})
