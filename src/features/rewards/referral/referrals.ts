import type { KeyIn } from '@/core/i18n/textKeys'
import { textsIn, translate } from '@/core/i18n/texts'
import type { ApiFailure } from '@/core/state/requestState'
import { type Referral, ReferralErrorCodes, ReferralStatusCodes } from './state'

export type Milestone = 'done' | 'current' | 'pending' | 'reached'

export const MILESTONES = [
  ReferralStatusCodes.REFERRED,
  ReferralStatusCodes.ACCOUNT_OPENED,
  ReferralStatusCodes.ACCOUNT_OPENED_AND_FUNDED,
]

/** The status of each milestone. An expired referral, or one with an unknown status, has reached none. */
export function getCurrentReferralStatus(status: string = ReferralStatusCodes.REFERRED): Milestone[] {
  const reached = MILESTONES.findIndex((milestone) => milestone === status)
  const last = MILESTONES.length - 1
  return MILESTONES.map((_, at) =>
    at < reached ? 'done' : at > reached ? 'pending' : at === last ? 'reached' : 'current',
  )
}

const errorGroups: Record<ReferralErrorCodes, `codes.oza.referral.error.${string}`> = {
  E_REFERRAL_USER_ALREADY_HAVE_ACCOUNT: 'codes.oza.referral.error.userHaveAccount',
  E_REFERRAL_USER_ALREADY_REFERRED: 'codes.oza.referral.error.alreadyReferred',
  E_REFERRAL_USER_REFERRAL_REACHED_LIMIT: 'codes.oza.referral.error.referredLimit',
  E_REFERRAL_USER_DATA_NOT_FOUND: 'codes.oza.referral.error.dataNotFound',
  E_REFERRAL_INVALID_REGISTERED_MOBILE_NO: 'codes.oza.referral.error.registeredMobileNo',
}

const referralText = textsIn('codes.oza.referral')

export function getErrorMessage(code = '') {
  const group = errorGroups[code as ReferralErrorCodes] ?? 'codes.oza.referral.error.genericError'
  return {
    header: translate(`${group}.header`),
    subtitle: translate(`${group}.subtitle`),
    buttonLabel: translate(`${group}.buttonLabel`),
  }
}

/** The bank's reason why the referrals can't be shown, if there is one. */
export function listFailureOf(error?: ApiFailure) {
  if (!error?.errorCode || !(error.errorCode in errorGroups)) return undefined
  const { header, subtitle } = getErrorMessage(error.errorCode)
  return { title: header, text: subtitle }
}

export const statusText = (status = '') =>
  referralText(`my_earnings.account_status.${status}`, {
    defaultValue: referralText('my_earnings.account_status.UNKNOWN'),
  })

const reminders: Record<string, KeyIn<'codes.oza.referral.refer_status'> | undefined> = {
  REFERRED: 'reminder',
  ACCOUNT_OPENED: 'reminder_opened',
}

/** The message to a friend who hasn't completed all steps. */
export function reminderOf({ referralStatus = '' }: Referral) {
  const reminder = reminders[referralStatus]
  return reminder && referralText(`refer_status.${reminder}`)
}

/** The first letters of the first two words. */
export const initialsOf = (name: string) =>
  name
    .split(/\s/)
    .filter(Boolean)
    .slice(0, 2)
    .map((word) => word.charAt(0).toUpperCase())
    .join('')
