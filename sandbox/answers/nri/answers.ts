/*
 * Lets a customer apply for an account in India in one of two ways, whose progress nriOf keeps for
 * each customer. A form creates the account at once and leaves the decision to the back office. A
 * video application passes precheck, gets the address of the partner's page with a fresh call id,
 * and reaches the back office only after that page has reported the end of the call. The app
 * learns the outcome from the eligibility and activation requests.
 */
import { randomUUID } from 'node:crypto'
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type {
  Branch,
  NriAccount,
  nriBankVkycUrl,
  nriDedupe,
  openNRIAccount,
  Phase1Account,
  Phase1Eligibility,
  Phase2Account,
  Phase2Eligibility,
} from '../../../src/features/oza/nri/state'
import { answers, assumed, controls, customers, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { kycOf } from '../../bank/kyc'
import type { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { dayOf } from '../../bank/statement'
import { media } from '../../media/serveMedia'
import { branches } from '../beneficiaries/directory'
import { holderOf, overdue } from '../identity/records'
import { vaultOf } from '../profile/vault'
import { CALL_ENDED, VIDEO_PAGE } from './videoPage'

/** Accounts in India, which the partner bank opens after a form or a video call. */

export const nriOf = remember((_customer: Customer) => ({
  appliesByForm: false,
  keyFactsSent: 0,
  byForm: undefined as Phase1Account | undefined,
  byVideo: undefined as Phase2Account | undefined,
  /** The id of the video call on the partner's page. */
  call: '',
}))

const indian = { segment: 'OZA', nationality: 'IN' } as const
customers.give('arjun', 'Opens his account in India by video call; the back office activates it.')
customers.add(
  { ...indian, userName: 'kavya', name: 'Kavya Nair', note: 'Oza. Opens an account in India by a form.' },
  (customer) => (nriOf(customer).appliesByForm = true),
)
customers.add(
  {
    ...indian,
    userName: 'anika',
    name: 'Anika Rao',
    note: 'Oza. Has to update her details before an account in India.',
  },
  overdue,
)
customers.add(
  {
    ...indian,
    userName: 'ishita',
    name: 'Ishita Bose',
    note: 'Oza. Her visa has ended: no account in India until she uploads the new one.',
  },
  (customer, bank) => {
    vaultOf(customer).latest.find(({ docType }) => docType === 'VISA')!.expiryDate = dayOf(bank.clock() - 9 * DAY)
  },
)

const partner = controls.choice('The partner bank in India', [
  'Takes the customer',
  'Knows the customer',
  'Refuses the customer',
  'Is down',
])

/**
 * Form applications choose from this list by IFSC code; video applications get its first entry, so
 * it must not be empty.
 */
const partnerBranches = branches
  .filter(({ bankCode }) => bankCode === 'VUVU')
  .map(
    ({ routingCode = '', branchName = '', bankCity = '', bankState = '' }): Branch => ({
      ifscCode: routingCode,
      name: branchName,
      city: bankCity,
      state: bankState,
    }),
  )

const isEligible = ({ facts, access }: Customer) =>
  facts.nationality === 'IN' && ['OZA', 'OZA_SIMPLE', 'OZA_BUDGET'].includes(facts.segment) && !access.suspended

/**
 * The number is derived from the customer's cif, so both ways of applying lead to the same account
 * number.
 */
function accountAt(bank: Bank, customer: Customer, { ifscCode, city, state }: Branch): NriAccount {
  const uaeAddress = holderOf(bank, customer).profile.addressDetails?.addressLine1
  return { number: `77010${customer.facts.cif}`, name: customer.facts.name, uaeAddress, ifscCode, city, state }
}

function checkFirstApplication(customer: Customer, code: string) {
  const { byForm, byVideo } = nriOf(customer)
  if (!isEligible(customer)) refuse('INVALID_REQUEST', 'These accounts are for Indian nationals.')
  // Only an expired form application can be replaced. A rejected one still blocks, and so does a
  // video application in whatever state.
  if (byVideo || (byForm && byForm.status !== 'EXPIRED')) refuse(code, 'The customer has applied already.')
}

// By a form

answers.on(
  'GET',
  Endpoints.OZA_NRI_ELIGIBILITY,
  [],
  ({ customer }): Phase1Eligibility => ({ eligible: isEligible(customer), account: nriOf(customer).byForm ?? {} }),
)

answers.on('GET', Endpoints.OZA_NRI_GET_BRANCHES, [], (): Branch[] => partnerBranches)

answers.on('POST', Endpoints.OZA_NRI_SEND_KEYFACT_EMAIL, [], ({ customer }): void => {
  nriOf(customer).keyFactsSent += 1
})

answers.on(
  'POST',
  Endpoints.OZA_NRI_CREATE_ACCOUNT,
  [],
  ({ bank, customer, body }): ResponseOf<typeof openNRIAccount> => {
    body.assumed('address', 'city', 'state', 'pinCode', 'mobile', 'ifscCode')
    checkFirstApplication(customer, 'ERR_ACCOUNT_EXISTS_SCREEN')
    if (partner(bank) === 'Knows the customer') refuse('ERR_ACCOUNT_EXISTS_SCREEN')
    const home = ['address', 'city', 'state', 'pinCode', 'mobile'].map((field) => body.text(field))
    const branch =
      partnerBranches.find(({ ifscCode }) => ifscCode === body.text('ifscCode')) ??
      refuse('INVALID_REQUEST', 'There is no such branch.')
    // The back office's actions below change this same object, so the next eligibility request
    // shows the new status. After an expiry, a new application stores a new object, which the old
    // actions can't touch.
    const account: Phase1Account = { ...accountAt(bank, customer, branch), status: 'INITIATED' }
    nriOf(customer).byForm = account
    // The home address and mobile number only appear in the title of this task; the account itself
    // doesn't hold them.
    bank.backOffice.ask(`Account in India (${home.join(', ')})`, customer, {
      Activate: () => (account.status = 'ACTIVATED'),
      Reject: () => (account.status = 'REJECTED'),
      'Let it expire': () => (account.status = 'EXPIRED'),
    })
    return assumed({ reference: `NRI${customer.facts.cif}` })
  },
)

answers.on('POST', Endpoints.OZA_NRI_ACTIVATION_STATUS, [], ({ customer }): void => {
  if (nriOf(customer).byForm?.status !== 'ACTIVATED') refuse('INVALID_REQUEST', 'This account is not ready.')
})

// By a video call

answers.on('GET', Endpoints.OZA_NRI_PHASE2_ELIGIBILITY, [], ({ customer }): Phase2Eligibility => {
  const { byVideo } = nriOf(customer)
  return { eligible: isEligible(customer), account: byVideo ? [byVideo] : [] }
})

answers.on(
  'GET',
  Endpoints.OZA_NRI_DEDUPE_ACCOUNTS,
  [],
  ({ bank }): ResponseOf<typeof nriDedupe> => ({
    ...assumed({ isCustomer: partner(bank) === 'Knows the customer' }),
  }),
)

/**
 * The order decides which refusal comes first: with both the visa and the passport expired, the
 * app hears of the visa.
 */
const needed = { EIDA: 'NRI_EID_EXPIRY', VISA: 'NRI_VISA_EXPIRY', PASSPORT: 'NRI_PASSPORT_EXPIRY' }

function precheck(bank: Bank, customer: Customer) {
  // The customer's own records are checked before the partner's answer, so an expired document is
  // reported even while the partner is set to be down.
  if (kycOf(customer).isExpired) refuse('NRI_KYC_EXPIRY')
  for (const [kind, code] of Object.entries(needed)) {
    const ends = vaultOf(customer).latest.find(({ docType }) => docType === kind)?.expiryDate ?? ''
    // A document is still accepted on its expiry day, because only a date before today is refused.
    if (ends < dayOf(bank.clock())) refuse(code)
  }
  if (partner(bank) === 'Refuses the customer') refuse('NRI_BLACKLIST_STATUS')
  if (partner(bank) === 'Is down') refuse('NRI_COMMON_ERROR')
}

answers.on('POST', Endpoints.OZA_NRI_ACCOUNTS_PRECHECKS, [], ({ bank, customer }): void => precheck(bank, customer))

answers.on(
  'POST',
  Endpoints.OZA_NRI_VKYC_ACCOUNT,
  [],
  ({ bank, customer, body }): ResponseOf<typeof nriBankVkycUrl> => {
    body.assumed('isResume', 'passportFront?', 'passportBack?', 'selfie?')
    const nri = nriOf(customer)
    precheck(bank, customer)
    // Resuming skips the new application but not the prechecks above, so a document that has
    // expired in the meantime stops it too.
    if (body.text('isResume') !== 'true') {
      checkFirstApplication(customer, 'INVALID_REQUEST')
      for (const picture of ['passportFront', 'passportBack', 'selfie']) body.file(picture)
      nri.byVideo = { ...accountAt(bank, customer, partnerBranches[0]!), customerStatus: 'ONBOARDING_STARTED' }
    }
    // A new application has just been given this status. The check is for resuming, which is
    // refused if nothing was started or the call has already been finished.
    if (nri.byVideo?.customerStatus !== 'ONBOARDING_STARTED') refuse('INVALID_REQUEST', 'No application is open.')
    // Each opening of the page gets a new id that replaces the last one, so a page opened earlier
    // can no longer end the call.
    nri.call = randomUUID()
    return assumed({ redirect_url: `${media.base}${VIDEO_PAGE}?call=${nri.call}` })
  },
)

/** The partner notifies the bank, not the app. */
answers.open('POST', CALL_ENDED, [], ({ bank, body }): void => {
  const call = body.text('call')
  const customer =
    bank.customers.find((one) => call && nriOf(one).call === call) ??
    refuse('INVALID_REQUEST', 'There is no such call.')
  // A call id is set only after byVideo has been found to exist, so the assertion holds.
  const account = nriOf(customer).byVideo!
  // Clearing the id makes the notice count once: if it is sent again, no customer matches it and
  // no second task is created.
  nriOf(customer).call = ''
  account.customerStatus = 'STREAMING_FINISHED'
  // The activation request looks at accountStatus, which only Activate sets. After a rejection it
  // therefore goes on refusing.
  bank.backOffice.ask('Account in India (video call)', customer, {
    Activate: () => Object.assign(account, { customerStatus: 'ACTIVE', accountStatus: 'ACTIVE' }),
    Reject: () => (account.customerStatus = 'AUDITOR_REJECTED'),
  })
})

answers.on('POST', Endpoints.OZA_NRI_PHASE2_ACTIVATION_STATUS, [], ({ customer }): void => {
  if (nriOf(customer).byVideo?.accountStatus !== 'ACTIVE') refuse('INVALID_REQUEST', 'This account is not ready.')
})
