/*
 * Answers the requests for opening a trading account, from eligibility to accepting the terms. The
 * steps fill one application per customer: questionnaires, ID pictures, signature and contact
 * details, which may be saved in any order. Each change goes through `draftOf`, which refuses once
 * the application is sent, an account exists or a reason stands against the customer. Accepting
 * the terms needs all the parts, and then either opens the account or hands the application to the
 * back office. `standingOf` derives the progress from this state, so no status is stored.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { casaAccounts, documentFetch, getSignature } from '../../../src/features/wealth/localEquities/state'
import type {
  Category,
  CustomerDetails,
  Eligibility,
  OcrResult,
  Questionnaire,
  SettlementAccount,
  Standing,
  StoredDocument,
  Terms,
  TradingCountry,
} from '../../../src/features/wealth/localEquities/types'
import { answers, assumed, controls, type CustomerRequest, customers, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { Refusal } from '../../bank/refusal'
import { documentShown } from '../../bank/specimens'
import type { Fields, Upload } from '../../http/fields'
import { holderOf } from '../identity/records'
import { contactsOf } from '../profile/settings'
import { scanOf, vaultOf } from '../profile/vault'
import { isResident } from './investor'
import { giveInvestorNumber, openSecuritiesAccount, securitiesOf } from './localEquitiesAccount'
import { questionsOf, TRADING_TERMS_VERSION, tradingCountries, tradingTerms } from './localEquitiesPapers'
import { wordsFor } from './onboardingQuestions'

/** Opening a trading account with the securities arm. */

type Application = {
  /** For each questionnaire, the chosen answers by id, with the text entered for each. */
  answers: Partial<Record<Category, Map<number, string>>>
  /**
   * Set only by an upload. Until then, the pictures from the vault are shown in its place.
   */
  documents?: StoredDocument[]
  signature?: StoredDocument
  details?: Record<'accountNumber' | 'emailId' | 'address' | 'addressCountryCode' | 'poBox' | 'city', string>
  /**
   * Locks the application while the back office decides. A rejection clears it.
   */
  isSent?: boolean
}

export const tradingApplicationOf = remember((_customer: Customer): Application => ({ answers: {} }))

const opening = controls.choice('Trading account', [
  'Opens at once',
  'Waits for the back office',
  'Fails the screening',
])

/**
 * Leaves in accounts that aren't active, so that `reasonsAgainst` can tell a customer without a
 * suitable account from one whose accounts are all unusable.
 */
const settlementAccounts = ({ accounts }: Customer) =>
  accounts.filter(({ kind, currency }) => kind !== 'GOAL' && currency === 'AED')

const activeAccounts = (customer: Customer) => settlementAccounts(customer).filter(({ status }) => status === 'ACTIVE')

function reasonsAgainst(bank: Bank, customer: Customer) {
  const { account } = securitiesOf(customer)
  // An existing account settles the matter: if it is active there is no objection, and the
  // settlement accounts and the screening no longer count.
  if (account) return account.isActive ? [] : ['WELOS_5037']
  if (!settlementAccounts(customer).length) return ['WELOS_5012']
  if (!activeAccounts(customer).length) return ['WLEOS_5027']
  return opening(bank) === 'Fails the screening' ? ['WELOS_5029'] : []
}

/**
 * Goes from the furthest stage back to the earliest, and the first match wins. The account has to
 * come before `isSent`, which stays true after an approval.
 */
function standingOf(customer: Customer): Standing {
  const { account, investorNumbers } = securitiesOf(customer)
  const { isSent, answers: given } = tradingApplicationOf(customer)
  if (account)
    return {
      journeyStatus: 'JOURNEY_COMPLETED',
      ...assumed({
        dfmNin: investorNumbers.DFM,
        adxNin: investorNumbers.ADX,
        tradingAccountNumber: account.number,
      }),
    }
  if (isSent)
    return {
      journeyStatus: 'DFM_REQUEST_COMPLETED',
      ...assumed({ dfmNin: investorNumbers.DFM, adxNin: investorNumbers.ADX }),
    }
  if (given.PERSONAL) return { journeyStatus: 'PERSONAL_QUESTION_ANSWERED' }
  return given.INSIDER ? { journeyStatus: 'INSIDER_QUESTION_ANSWERED' } : {}
}

/**
 * The account needs its own test, because an active one gives no reasons against the customer.
 */
const mayApply = (bank: Bank, customer: Customer) =>
  !securitiesOf(customer).account && !tradingApplicationOf(customer).isSent && !reasonsAgainst(bank, customer).length

/** The application, as long as it can be changed. */
const draftOf = ({ bank, customer }: CustomerRequest) =>
  mayApply(bank, customer) ? tradingApplicationOf(customer) : refuse('INVALID_REQUEST', 'No application is open.')

// A customer with an active account, or whose application is sent, can be ineligible with no error
// listed. The journey status then tells why.
answers.on(
  'GET',
  Endpoints.LOCAL_EQUITIES_ELIGIBILITY,
  [],
  ({ bank, customer }): Eligibility => ({
    ...standingOf(customer),
    eligible: mayApply(bank, customer),
    errorDetails: reasonsAgainst(bank, customer).map((errorCode) => ({ errorCode })),
    resident: isResident(bank, customer),
    adxAccountAvailable: Boolean(securitiesOf(customer).investorNumbers.ADX),
  }),
)

/**
 * Any category other than INSIDER is taken as PERSONAL.
 */
const categoryOf = (body: Fields): Category => (body.text('category') === 'INSIDER' ? 'INSIDER' : 'PERSONAL')

// Merges the saved answers into the questions, so that a customer who comes back finds the earlier
// choices. An answer saved without text shows the question's own text.
answers.on('POST', Endpoints.LOCAL_EQUITIES_GET_QUESTIONARY, [], ({ customer, body, headers }): Questionnaire => {
  body.only('category')
  const category = categoryOf(body)
  const given = tradingApplicationOf(customer).answers[category]
  return {
    questionnairesList: questionsOf(category, wordsFor(headers)).map((question) => ({
      ...question,
      answers: question.answers.map((answer) => ({
        ...answer,
        selected: given?.has(answer.answerId) ?? false,
        textValue: given?.get(answer.answerId) || answer.textValue,
      })),
    })),
  }
})

answers.on('POST', Endpoints.LOCAL_EQUITIES_POST_QUESTIONARY, [], (request): void => {
  const { body, headers } = request
  body.only('category', 'questionsList')
  const category = categoryOf(body)
  // Keyed by answer id alone, so the ids have to be unique across all questions of a category.
  const given = new Map<number, string>()
  // Goes through the bank's questions rather than those sent, so a question left out is noticed.
  // Entries for unknown questions are ignored.
  for (const { questionId, answers: offered } of questionsOf(category, wordsFor(headers))) {
    const entry = body.list('questionsList').find((one) => one.number('questionId') === questionId)
    const chosen = entry?.list('answersList') ?? []
    // At least one answer is needed, and each one chosen must be among those offered. Several
    // answers to one question are accepted.
    if (!chosen.length || chosen.some((one) => !offered.some(({ answerId }) => answerId === one.number('answerId'))))
      refuse('INVALID_REQUEST', `Question ${questionId} has no valid answer.`)
    for (const one of chosen) given.set(one.number('answerId'), one.text('textValue', ''))
  }
  // Saved only when all questions have passed. It replaces the earlier answers of this category as
  // a whole and leaves the other category alone.
  draftOf(request).answers[category] = given
})

/**
 * The file type loses its prefix, so 'image/png' becomes 'png'.
 */
const stored = (
  customerDocumentType: StoredDocument['customerDocumentType'],
  { type, bytes }: Pick<Upload, 'type' | 'bytes'>,
  expiryDate?: string,
): StoredDocument => ({
  customerDocumentType,
  fileType: type.replace('image/', ''),
  base64: bytes.toString('base64'),
  expiryDate,
})

/** The pictures of the Emirates ID in the bank's vault. */
function vaultedId(bank: Bank, customer: Customer): StoredDocument[] {
  const id = vaultOf(customer).latest.find(({ docType }) => docType === 'EIDA')
  // Takes the earlier of the two dates, so an ID that has run out in either record is shown as
  // such. Sorting puts undefined last: one known date is used, and with none the expiry stays
  // undefined.
  const [expiry] = [id?.expiryDate, holderOf(bank, customer).profile.nationalIdExpiry].sort()
  const sides = [
    ['EIDA_FRONT', scanOf(customer, id?.docIdFront)],
    ['EIDA_BACK', scanOf(customer, id?.docIdBack)],
  ] as const
  // A side without a scan, or whose scan is no picture, is left out, so the list may hold two, one
  // or no entries.
  return sides.flatMap(([side, scan]) =>
    scan?.type.startsWith('image/') ? [stored(side, { type: scan.type, bytes: scan.content() }, expiry)] : [],
  )
}

answers.on(
  'GET',
  Endpoints.LOCAL_EQUITIES_GET_ID_DOCUMENT,
  [],
  ({ bank, customer }): ResponseOf<typeof documentFetch> => ({
    customerDocumentList: tradingApplicationOf(customer).documents ?? vaultedId(bank, customer),
  }),
)

const reject = (code: string, message: string) => refuse(code, message, { status: 'error' })

/**
 * A file of exactly 2,000,000 bytes still passes.
 */
const isPicture = ({ type, bytes }: Upload) => /^image\/(png|jpe?g)$/i.test(type) && bytes.length <= 2_000_000

/**
 * Turns a refusal to read the document into WELOS_5019 and keeps its message. Other errors are
 * thrown on, so that a programming mistake doesn't look like a bad photo.
 */
function read({ bank, applicant, body }: CustomerRequest) {
  try {
    return documentShown({ bank, applicant, body })
  } catch (error) {
    if (error instanceof Refusal) return reject('WELOS_5019', error.message)
    throw error
  }
}

// Residents send both sides of the Emirates ID, others a passport. The draft is fetched first, so
// a closed application is refused before the files are looked at.
answers.on('POST', Endpoints.LOCAL_EQUITIES_POST_ID_DOCUMENT, [], (request): OcrResult => {
  const { bank, customer, body } = request
  const application = draftOf(request)
  const isEid = isResident(bank, customer)
  // The fields are optional here because a missing one gets its own code, WELOS_5017, below.
  body.only(...(isEid ? ['eidaFront?', 'eidaBack?'] : ['passport?']))
  const sides = isEid
    ? ([
        ['eidaFront', 'EIDA_FRONT'],
        ['eidaBack', 'EIDA_BACK'],
      ] as const)
    : ([['passport', 'PASSPORT']] as const)
  if (sides.some(([field]) => !body.all[field])) reject('WELOS_5017', 'A side is missing.')
  if (!body.uploads().every(isPicture)) reject('WELOS_5018', 'A file is too large, or no picture.')

  const { holder, isExpired, issued, expires } = read(request)
  if (isExpired) reject('WELOS_5020', 'The document has expired.')
  if (holder.born !== customer.facts.born) reject('WELOS_5021', 'The date of birth differs.')
  // Compares the Emirates ID number for a passport too, although the answer then carries the
  // passport number.
  if (holder.emiratesId !== customer.facts.emiratesId) reject('WELOS_5022', 'The number differs.')
  // Comes after all the checks, so a rejected upload leaves the earlier documents in place.
  application.documents = sides.map(([field, side]) => stored(side, body.file(field), expires))
  return {
    engFullName: holder.name,
    gender: holder.gender,
    identityNumber: isEid ? holder.emiratesId : holder.passport,
    dateOfIssue: isEid ? undefined : issued,
    dateOfExpiry: expires,
    nationality: holder.nationality,
    dateOfBirth: holder.born,
  }
})

// Offers the same accounts that saving the details accepts. A missing or empty nickname gives way
// to the product name.
answers.on(
  'GET',
  Endpoints.LOCAL_EQUITIES_CASA_ACCOUNTS,
  [],
  ({ customer, headers }): ResponseOf<typeof casaAccounts> => ({
    accounts: activeAccounts(customer).map(
      ({ number, currency, nickname, product }): SettlementAccount => ({
        id: number,
        accountNumber: number,
        currency,
        accountName: nickname || wordsFor(headers)(product.name, product.arabicName),
      }),
    ),
  }),
)

answers.on(
  'GET',
  Endpoints.LOCAL_EQUITIES_GET_SIGNATURE,
  [],
  ({ customer }): ResponseOf<typeof getSignature> => assumed({ signature: tradingApplicationOf(customer).signature }),
)

answers.on('POST', Endpoints.LOCAL_EQUITIES_SAVE_SIGNATURE, [], (request): void => {
  request.body.only('signature')
  const signature = request.body.file('signature')
  if (!isPicture(signature)) reject('WELOS_5018', 'The file is too large, or no picture.')
  draftOf(request).signature = stored('SIGNATURE', signature)
})

answers.on('GET', Endpoints.LOCAL_EQUITIES_COUNTRY_DETAILS, [], (): TradingCountry[] =>
  tradingCountries.map(({ code, ...country }) => ({ code, ...assumed(country) })),
)

answers.on('POST', Endpoints.LOCAL_EQUITIES_POST_REVIEW_DETAILS, [], ({ bank, customer }): Partial<CustomerDetails> => {
  const { name, arabicName, mobile, email, city, nationality } = customer.facts
  // Details saved before win over the customer's own data, so reopening the form shows what was
  // entered last. An empty PO box that was saved stays empty.
  const { details } = tradingApplicationOf(customer)
  const [firstName, ...others] = name.split(' ')
  const livesHere = isResident(bank, customer)
  // The exchanges accept no punctuation.
  const street = contactsOf(customer)[livesHere ? 'mailingAddress' : 'permanentAddress']?.replace(/[^\w ]/g, '')
  return assumed({
    firstName,
    lastName: others.join(' '),
    arabicName: arabicName === name ? undefined : arabicName,
    mobileNumber: mobile,
    email: details?.emailId ?? email,
    addressCountry: details?.addressCountryCode ?? (livesHere ? 'AE' : nationality),
    addressCity: details?.city ?? (livesHere ? city : undefined),
    addressLine: details?.address ?? street,
    addressPOBox: details?.poBox,
  })
})

answers.on('PUT', Endpoints.LOCAL_EQUITIES_PUT_REVIEW_DETAILS, [], (request): void => {
  const { customer, body } = request
  body.assumed(
    'accountNumber',
    'mobileNumber?',
    'emailId',
    'address',
    'addressCountryCode',
    'poBox?',
    'arabicName?',
    'city',
    'tradeNetCityId?',
    'tradeNetRegionId?',
    'tradeNetCityName?',
    'tradeNetRegionName?',
  )
  const account = customer.account(body.text('accountNumber'))
  // Compares objects, not numbers, so `customer.account` has to return the very object held in the
  // customer's list.
  if (!activeAccounts(customer).includes(account)) refuse('INVALID_REQUEST', 'This account cannot settle trades.')
  const { code, cities = [] } =
    tradingCountries.find((one) => one.code === body.text('addressCountryCode')) ??
    refuse('INVALID_REQUEST', 'This country is not served.')
  // The city is checked only for countries that list any. For the rest, `cities` falls back to an
  // empty list.
  if (cities.length && !cities.some(({ cityId }) => cityId === body.text('tradeNetCityId')))
    refuse('INVALID_REQUEST', 'This city is not in that country.')
  // Of the fields accepted, only these six are kept. A PO box may default to an empty text outside
  // AE only.
  draftOf(request).details = {
    accountNumber: account.number,
    emailId: body.text('emailId'),
    address: body.text('address'),
    addressCountryCode: code,
    poBox: body.text('poBox', code === 'AE' ? undefined : ''),
    city: body.text('city'),
  }
})

answers.on(
  'GET',
  Endpoints.LOCAL_EQUITIES_VELMORA_SEC_TERMS_CONDITIONS,
  [],
  ({ headers }): Terms => assumed(tradingTerms(wordsFor(headers))),
)

/** The exchange issues the investor number immediately; the securities arm has to approve the account. */
function submitToBackOffice(customer: Customer, bank: Bank, settlementAccount?: string) {
  const application = tradingApplicationOf(customer)
  // Closes the draft before the back office is asked, so nothing can change while it decides.
  application.isSent = true
  giveInvestorNumber(customer)
  // Approval opens the account, and from then on the standing is completed. Rejection reopens the
  // draft with its answers, documents and details intact, so the customer can accept the terms
  // again.
  bank.backOffice.ask('New trading account', customer, {
    Approve: () => void openSecuritiesAccount(customer, { settlementAccount }),
    Reject: () => void (application.isSent = false),
  })
}

answers.on('POST', Endpoints.LOCAL_EQUITIES_VELMORA_SEC_ACCEPT_TERMS_CONDITIONS, [], (request): Standing => {
  const { bank, customer, body } = request
  body.assumed('version')
  const { answers: given, documents, signature, details } = draftOf(request)
  // Tests only that the parts are there, as each was checked when it was saved.
  if (!given.INSIDER || !given.PERSONAL || !documents || !signature || !details)
    refuse('INVALID_REQUEST', 'The application is not complete.')
  if (body.text('version') !== TRADING_TERMS_VERSION) refuse('INVALID_REQUEST', 'These terms are no longer in force.')
  // 'Fails the screening' can't get this far, since `draftOf` has refused it, so the other branch
  // means waiting for the back office. When the account opens at once, `isSent` stays unset and
  // the account itself closes the draft.
  if (opening(bank) === 'Opens at once') openSecuritiesAccount(customer, { settlementAccount: details.accountNumber })
  else submitToBackOffice(customer, bank, details.accountNumber)
  return assumed(standingOf(customer))
})

customers.add(
  {
    userName: 'dalalshares',
    name: 'Dalal Hamad Al Ketbi',
    arabicName: 'دلال حمد الكتبي',
    wealth: 1,
    note: 'May open a trading account for local equities, and has an ADX investor number already.',
  },
  (customer) => giveInvestorNumber(customer, 'ADX'),
)
// The setup passes just the customer and the bank, so approval opens this account without a
// settlement account. The application counts as sent although its parts are empty.
customers.add(
  {
    userName: 'mazenshares',
    name: 'Mazen Adel Khoury',
    arabicName: 'مازن عادل خوري',
    gender: 'M',
    note: 'Has applied for a trading account, which waits for the back office.',
  },
  submitToBackOffice,
)
// Not being a resident, as set in `investor.ts`, leads to the passport branch of the upload.
customers.give('nikolai', 'Opens a trading account with his passport, and is asked for his name in Arabic.')
// Her ID ran out ten days ago in the identity records, and `vaultedId` shows that date if the
// vault has a later one.
customers.give('elham', 'Has to photograph a new ID for a trading account.')
