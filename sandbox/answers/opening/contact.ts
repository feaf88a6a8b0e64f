/*
 * Proves an applicant's mobile number and then the email address with codes, and finds or starts
 * the application that belongs to them. The proofs live in the visit of the applicant, where each
 * new code replaces the proof before it. The email steps refuse until the mobile number is proved,
 * and the last one decides between resuming, refusing and starting again.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { EmailAnswer, SmsAnswer } from '../../../src/features/casa/onboarding/contact/state'
import { answers, assumed, type OpenRequest, refuse } from '../../answering'
import { applications, newApplication, savedIn, visitOf } from './applications'

type Channel = 'mobile' | 'email'

/**
 * A new code puts an unproved entry in place of the old one, so resending also withdraws an
 * earlier proof.
 */
function sendCode({ bank, applicant }: OpenRequest, channel: Channel, to?: string) {
  if (!to) return refuse('INVALID_REQUEST', 'No code was sent before.')
  visitOf(applicant)[channel] = { to, isProved: false, ...bank.otp.send(to, 'Account opening', 'ONBOARDING') }
}

/**
 * Returns the address the code was sent to, not one from the request, so callers work with what
 * was really proved.
 */
function prove({ bank, applicant, body }: OpenRequest, channel: Channel) {
  body.assumed('otp')
  const proof = visitOf(applicant)[channel] ?? refuse('INVALID_REQUEST', 'No code was sent.')
  bank.otp.check(proof.challengeToken, body.text('otp'), 'ONBOARDING')
  proof.isProved = true
  return proof.to
}

function provenMobile({ applicant }: OpenRequest) {
  const { mobile } = visitOf(applicant)
  return mobile?.isProved ? mobile.to : refuse('INVALID_REQUEST', 'The mobile number must be proved first.')
}

answers.open('POST', Endpoints.CASA_GENERATE_OTP_ENDPOINT, [], (request): void => {
  request.body.assumed('mobileNumber', 'email', 'promoCode?', 'receiveOffers')
  const mobile = request.body.text('mobileNumber')
  if (!/^9715\d{8}$/.test(mobile)) refuse('INVALID_REQUEST', 'This is no mobile number of the UAE.')
  // An email proof belongs to the number it was given with, so a new number needs a new one.
  visitOf(request.applicant).email = undefined
  sendCode(request, 'mobile', mobile)
})

answers.open('POST', Endpoints.CASA_REGENRATE_OTP_ENDPOINT, [], (request): void => {
  sendCode(request, 'mobile', visitOf(request.applicant).mobile?.to)
})

answers.open('POST', Endpoints.CASA_VERIFY_OTP_ENDPOINT, [], (request): SmsAnswer => {
  const { bank } = request
  const mobile = prove(request, 'mobile')
  const holder = bank.customers.find(({ facts }) => facts.mobile === mobile)
  // A customer whose account is open but who has no sign-in yet may come back to finish; once
  // registered, the number counts as taken.
  const isUnfinished = holder === applications(bank).get(mobile)?.applicant.customer && !holder?.access.registered
  if (holder && !isUnfinished) {
    // Withdraws the proof, or the refused number could still be used for the email steps.
    visitOf(request.applicant).mobile = undefined
    refuse('E_CASA_DUPLICATE_MOBILE_FOUND', 'A customer has this number.')
  }
  return { data: { otpValid: true } }
})

for (const endpoint of [Endpoints.EMAIL_OTP_GENERATE_API, Endpoints.EMAIL_OTP_RE_GENERATE_API])
  answers.open('POST', endpoint, [], (request): void => {
    request.body.assumed('email')
    provenMobile(request)
    // Lower case here lets the later comparisons ignore how the address was typed.
    sendCode(request, 'email', request.body.text('email').toLowerCase())
  })

answers.open('POST', Endpoints.EMAIL_OTP_VALIDATION_API, [], (request): EmailAnswer => {
  const { bank } = request
  const mobile = provenMobile(request)
  const email = prove(request, 'email')
  const before = applications(bank).get(mobile)
  if (before?.email === email) {
    return { otpValid: true, ...assumed({ appRefId: before.appRefId }), resumeCustomerDetailsDTO: savedIn(before) }
  }

  const isTaken = bank.customers.some(({ facts }) => facts.email.toLowerCase() === email)
  // A different address on a number whose account is open is refused, not reset.
  if (isTaken || before?.saved.accountCreated) {
    visitOf(request.applicant).email = undefined
    refuse(isTaken ? 'E_CASA_DUPLICATE_EMAIL_FOUND' : 'E_CASA_JOURNEY_NOT_ALLOWED', 'These details are another’s.')
  }
  // Another email address may mean another person, so the application is reset.
  const application = newApplication(bank, mobile, email)
  // Replaces the application and its saved steps. The reference stays the same, as it comes from
  // the number: 971557654321 gives AO557654321.
  applications(bank).set(mobile, application)
  return { otpValid: true, ...assumed({ appRefId: application.appRefId }) }
})
