/*
 * Simulates the stretch between opening a first account and its activation. Each customer has one
 * remembered record with a state, the documents still owed and the answers given. Changes of state
 * go through moveTo, which also hands the back office its next decision. Onboarding fills the
 * record through beginActivation; for other customers the state is chosen when it is first asked
 * for. The app then sends documents or answers, and once nothing is owed the case passes to the
 * back office.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { accountActivation, RequiredDocuments } from '../../../src/features/customerStatus/state'
import type { OcrResult } from '../../../src/features/identity/shared/documents'
import { answers, assumed, customers, refuse, remember, type Unread } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { accountProducts, openAccount } from '../../bank/products'
import { documentShown } from '../../bank/specimens'
import { documentRead, recognitionFields } from './readings'

/** The activation of a first account. The back office moves it from state to state. */

type Owed = 'passport' | 'visa' | 'sponsor'
/**
 * Without a state the activation has not begun, and stateOf picks one on the first read.
 */
type Activation = {
  state?: string
  appRefId?: string
  /** When the welcome kit is delivered, if an appointment was booked. */
  visit?: number
  /**
   * Shrinks by one entry with each accepted fulfilment; the customer has to act until it is empty.
   */
  owed: Owed[]
  answers: unknown[]
  flags: Record<string, unknown>
}
export const activationOf = remember((_customer: Customer): Activation => ({ owed: [], answers: [], flags: {} }))

/**
 * Read in both directions: beginActivation looks up what a flow owes, and the status answer finds
 * the flow again from what is still owed. The second lookup compares joined names such as
 * 'passport,visa', so the order within a list matters.
 */
const flows: Record<string, Owed[]> = {
  POST_LOGIN: ['passport', 'visa'],
  POST_LOGIN_PASSPORT: ['passport'],
  POST_LOGIN_VISA: ['visa'],
}

const questions = [
  { id: 'cash', templateQuestionType: 'BOOLEAN', en: 'Will you pay in cash regularly?', ar: 'هل ستودع نقداً بانتظام؟' },
  { id: 'purpose', templateQuestionType: 'INPUT', en: 'What will you use the account for?', ar: 'فيمَ ستستخدم الحساب؟' },
  {
    id: 'payslip',
    templateQuestionType: 'FILE',
    en: 'Add a recent payslip, if you have one',
    ar: 'أرفق قسيمة راتب حديثة إن وُجدت',
  },
]

/**
 * Sets the state at once, then offers the back office the choices that lead on from it. Each
 * choice is a callback into moveTo, so the steps chain: 'Delivered' leads to PENDING_WITH_BPM,
 * which in turn asks for the activation. States without a question here, such as EFR_SUBMIT_DOCS,
 * wait for the customer or are final.
 */
function moveTo(bank: Bank, customer: Customer, state: string) {
  activationOf(customer).state = state
  const to = (next: string) => () => moveTo(bank, customer, next)
  if (state === 'PENDING_FULFILLMENT')
    bank.backOffice.ask('Welcome kit', customer, { Delivered: to('PENDING_WITH_BPM') })
  if (state === 'PENDING_WITH_BPM' || state === 'EFR_STP_FULFILLMENT')
    bank.backOffice.ask('Account activation', customer, {
      Activate: to('ACTIVATED'),
      'Ask questions': to('CUSTOMER_CLARIFICATION'),
    })
}

export function beginActivation(
  bank: Bank,
  customer: Customer,
  flow: string,
  { appRefId = '', isSponsored = false } = {},
) {
  const own = flows[flow] ?? []
  // Sponsor documents are only added to a flow that owes something itself. A sponsored customer in
  // a flow missing from the table, such as 'STP', owes nothing and goes straight to
  // EFR_STP_FULFILLMENT. The list is copied to keep the shared table apart from the customer's
  // record.
  const owed = own.length && isSponsored ? [...own, 'sponsor'] : [...own]
  Object.assign(activationOf(customer), { appRefId, owed })
  moveTo(bank, customer, owed.length ? 'EFR_SUBMIT_DOCS' : 'EFR_STP_FULFILLMENT')
}

/** A customer from another onboarding with a single unused account waits for the welcome kit. */
function stateOf(bank: Bank, customer: Customer) {
  const { accounts } = customer
  const isNew = accounts.length === 1 && accounts[0]?.transactions.length === 0
  // Reading can therefore start the activation and put a task before the back office. The choice
  // is made once: a later transaction doesn't change a state already set. A customer with no
  // account, or with several, counts as activated.
  if (!activationOf(customer).state) moveTo(bank, customer, isNew ? 'PENDING_FULFILLMENT' : 'ACTIVATED')
  return activationOf(customer).state
}

function resetProducts(customer: Customer, bank: Bank) {
  customer.accounts = []
  customer.cards = []
  openAccount(customer, accountProducts.current, bank.clock)
}
customers.add(
  {
    userName: 'shatha',
    name: 'Shatha Adnan Khalil',
    nationality: 'JO',
    special: 'NEW',
    wealth: 0,
    note: 'New, and owes her passport, her visa and her sponsor’s documents.',
  },
  (customer, bank) => {
    resetProducts(customer, bank)
    beginActivation(bank, customer, 'POST_LOGIN', { isSponsored: true })
  },
)
customers.add(
  {
    userName: 'qais',
    name: 'Qais Munir Hamdan',
    gender: 'M',
    special: 'NEW',
    wealth: 0,
    note: 'New, and has questions to answer.',
  },
  (customer, bank) => {
    // Leaves one fresh current account, whatever products the customer was created with.
    resetProducts(customer, bank)
    // Nothing is owed here, so only the questionnaire stands between this customer and the back
    // office.
    moveTo(bank, customer, 'CUSTOMER_CLARIFICATION')
  },
)

answers.on(
  'GET',
  Endpoints.ACCOUNT_ACTIVATION_STATUS,
  [],
  ({ bank, customer }): ResponseOf<typeof accountActivation> => {
    // Must come before the record is used below, as it may be what sets the state.
    const state = stateOf(bank, customer)
    const templateQuestions = questions.map(({ id, templateQuestionType, en, ar }) => ({
      templateQuestionType,
      questionText: en,
      ...assumed({ id, questionTextAr: ar }),
    }))
    return {
      accountNo: customer.accounts[0]?.number ?? '',
      ...assumed({
        state,
        date: activationOf(customer).visit ?? bank.clock() + 2 * DAY,
        courierCode: 'JMBR',
        templateQuestions: state === 'CUSTOMER_CLARIFICATION' ? templateQuestions : undefined,
      }),
    }
  },
)

answers.on('POST', Endpoints.ACCOUNT_ACTIVATION_QUESTIONAIRE_SUBMISSION, [], ({ bank, customer, body }): Unread => {
  body.only('accountNumber?', 'questionAnswerDtos')
  for (const question of body.list('questionAnswerDtos')) {
    question.assumed('id', 'templateQuestionType', 'answer', 'documentTypeList?')
    for (const file of question.list('documentTypeList')) file.only('decodedContent', 'documentName')
  }
  // Checked before anything is stored, so answers that come in another state don't replace earlier
  // ones.
  if (stateOf(bank, customer) !== 'CUSTOMER_CLARIFICATION') refuse('INVALID_REQUEST', 'No question is open.')
  activationOf(customer).answers = body.list('questionAnswerDtos').map((question) => question.text('answer'))
  // The back office may ask again from here, which reopens the same questions.
  moveTo(bank, customer, 'PENDING_WITH_BPM')
  return { submitted: true }
})

answers.on('POST', Endpoints.UPDATE_ACC_FLAG, [], ({ customer, body }): Unread => {
  // Merges by key: a flag sent again is overwritten, the others stay.
  Object.assign(activationOf(customer).flags, body.all)
  return { updated: true }
})

answers.on('GET', Endpoints.EFR_FETCH_STATUS_ENDPOINT, [], ({ customer }): RequiredDocuments => {
  const { owed, appRefId } = activationOf(customer)
  // The sponsor has no flow of its own and is reported separately. With ['visa', 'sponsor'] owed,
  // the key is 'visa' and the flow POST_LOGIN_VISA; with only the sponsor left no flow matches, so
  // it is 'NONE'.
  const own = String(owed.filter((name) => name !== 'sponsor'))
  const efrJourneyFlow = Object.keys(flows).find((flow) => String(flows[flow]) === own) ?? 'NONE'
  return { efrJourneyFlow, ...assumed({ appRefId, sponsorDocumentsRequired: owed.includes('sponsor') }) }
})

const uploads = { PASSPORT: Endpoints.EFR_PASSPORT_SEND_OCR_ENDPOINT, VISA: Endpoints.EFR_VISA_SEND_OCR_ENDPOINT }
for (const kind of ['PASSPORT', 'VISA'] as const)
  answers.on('POST', uploads[kind], [], (request): OcrResult => {
    request.body.assumed(...recognitionFields)
    const shown = documentShown(request)
    // Reading a document doesn't settle it: the owed list changes only with the fulfilment
    // request.
    if (shown.holder.emiratesId !== request.customer.facts.emiratesId)
      refuse('E_DOCUMENT_MISMATCH', 'This is somebody else’s document.')
    return documentRead(kind, shown)
  })

const fulfilments: Record<Owed, string[]> = {
  passport: [
    'ppOcrFlag',
    'ppOcrFailed',
    'passportName?',
    'countryOfBirth?',
    'nationality?',
    'placeOfBirth?',
    'dateOfBirth?',
    'passportIssueDate?',
    'passportExpiryDate?',
    'passportNo?',
    'appRefId?',
  ],
  visa: ['companyName?', 'designation?', 'visaIssueDate?', 'visaExpiryDate?', 'visaNo?', 'appRefId?', 'emOcrFlag'],
  sponsor: ['additionalDocuments'],
}

answers.on('POST', Endpoints.EFR_ACCOUNT_FULFILLMENT_ENDPOINT, [], ({ bank, customer, body }): void => {
  const activation = activationOf(customer)
  // The body doesn't name its document, so its fields decide. The sponsor is tested first because
  // that request may also carry visaNo.
  const given = 'additionalDocuments' in body.all ? 'sponsor' : 'visaNo' in body.all ? 'visa' : 'passport'
  if (given === 'sponsor') {
    // The customer's own documents are sent too, if they were confirmed in the same visit.
    const own = [...fulfilments.visa, ...fulfilments.passport].map((name) => (name.endsWith('?') ? name : `${name}?`))
    body.only(...fulfilments.sponsor, ...own)
    body.record('additionalDocuments').assumed('sponsorPassport', 'sponsorVisa')
  } else body.only(...fulfilments[given])
  // Also refuses a document handed in twice, as the first time took it off the list.
  if (!activation.owed.includes(given)) refuse('INVALID_REQUEST', 'This document is not owed.')
  activation.owed = activation.owed.filter((name) => name !== given)
  // Of passport, visa and sponsor in any order, only the last one starts the back office's
  // decision.
  if (!activation.owed.length) moveTo(bank, customer, 'PENDING_WITH_BPM')
})
