import { Endpoints } from '@/core/network/endpoints'
import { OzaPimNotificationStatus } from '../../shared/constants'

/** The reasons for a payment from a parent to a child. */
export const SendMoneyToTeenJourneyTypes = {
  CHALLENGE_APPROVAL: 'challengeApproval',
  REQUEST_MONEY: 'requestMoney',
  SEND_MONEY: 'sendMoney',
} as const
export type SendMoneyToTeenJourneyTypes = (typeof SendMoneyToTeenJourneyTypes)[keyof typeof SendMoneyToTeenJourneyTypes]

export function getJourneyTypeBasedOnNotificationType(type?: string) {
  if (type === OzaPimNotificationStatus.TASK) return SendMoneyToTeenJourneyTypes.CHALLENGE_APPROVAL
  if (type === OzaPimNotificationStatus.MONEYREQUEST) return SendMoneyToTeenJourneyTypes.REQUEST_MONEY
  return SendMoneyToTeenJourneyTypes.SEND_MONEY
}

export const getApiEndpointBasedOnJourney = (journey: SendMoneyToTeenJourneyTypes) =>
  ({
    challengeApproval: Endpoints.OZA_PIM_ACTION_CHALLENGES,
    requestMoney: Endpoints.OZA_PIM_ACTION_APPROVE_MONEY_REQUEST,
    sendMoney: Endpoints.OZA_PIM_PARENT_TEEN_MONEY_TRANSFER,
  })[journey]
