import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import type { customerRequestOf } from '../motor/quoting'
import type { MotorQuote } from '../motor/state'

export const motorRenewQuote = defineRead<{ policyNumber: string }, MotorQuote>(
  'MOTOR_RENEW_QUOTE',
  (policy) => post(Endpoints.MOTOR_RENEWAL_QUOTE, policy),
  { whole: true },
)

/** Asks the insurance team to call about a policy that can't be renewed in the app. */
export const triggerMotorRenewLead = defineOrder<string>(
  'TRIGGER_MOTOR_RENEW_LEAD',
  (policyNumber) => get(`${Endpoints.MOTOR_RENEW_LEAD}?policyNumber=${encodeURIComponent(policyNumber)}`),
  { types: { request: 'TRIGGER_MOTOR_RENEW_LEAD' } },
)

type RenewingCustomer = ReturnType<typeof customerRequestOf> & {
  nationality: string | undefined
  dependent: boolean
  quoteId: string | undefined
}
export const motorRenewSaveUser = defineOrder<RenewingCustomer>('MOTOR_RENEW_SAVE_USER', (user) =>
  post(Endpoints.MOTOR_SAVE_USER_INFO, user),
)
