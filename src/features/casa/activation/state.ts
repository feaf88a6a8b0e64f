import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder } from '@/core/state/defineRequest'
import type { Receipt } from '../shared/state'

export const dormantActivation = defineOrder<{ accountNumber: string }, Receipt>('ACTIVATE_DORMANT_ACCOUNT', (body) =>
  post(Endpoints.ACTIVATE_DORMANT_ACCOUNT_ENDPOINT, body),
)
