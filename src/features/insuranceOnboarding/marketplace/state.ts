import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder } from '@/core/state/defineRequest'

type CallBack = { emailType: string; selectedDate: string; selectedTimeSlot: string }

export const marketPlaceEmailTrigger = defineOrder<CallBack>('MARKETPLACE_EMAIL_TRIGGER', (request) =>
  post(Endpoints.MARKETPLACE_EMAIL_TRIGGER, request),
)
