import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder } from '@/core/state/defineRequest'
import type { CardDetails } from '@/features/products/shared/types'
import { cardReads } from '../shared/card'

export const AutopayOptions = { MIN_DUE: 'P', TOTAL_OUTSTANDING: 'F' } as const

/** The current choice. Any code other than that of the minimum collects the full amount. */
export function autopayOptionOf({ autoRecoveryOption }: CardDetails) {
  if (!autoRecoveryOption) return undefined
  return autoRecoveryOption === AutopayOptions.MIN_DUE ? AutopayOptions.MIN_DUE : AutopayOptions.TOTAL_OUTSTANDING
}

export const registerAutopay = defineOrder<{ cardNumber: string; autoRecoveryOption: string; recoveryAccount: string }>(
  'CARD_AUTOPAY_REGISTER',
  (choice) => post(Endpoints.CARD_AUTOPAY_REGISTER_ENDPOINT, choice),
  // Not `changesCard`: money will move later, so after a time-out the customer must check whether autopay is set up.
  { refreshes: cardReads, needsBody: false },
)

export const cardAutopayRegister = combineReducers({ registerAutopay: registerAutopay.reducer })
