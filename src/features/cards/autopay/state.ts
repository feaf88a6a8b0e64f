import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder } from '@/core/state/defineRequest'
import { cardReads } from '../shared/card'

export const AutopayOptions = { MIN_DUE: 'P', TOTAL_OUTSTANDING: 'F' } as const

export const registerAutopay = defineOrder<{ cardNumber: string; autoRecoveryOption: string; recoveryAccount: string }>(
  'CARD_AUTOPAY_REGISTER',
  (choice) => post(Endpoints.CARD_AUTOPAY_REGISTER_ENDPOINT, choice),
  { refreshes: cardReads },
)

export const cardAutopayRegister = combineReducers({ registerAutopay: registerAutopay.reducer })
