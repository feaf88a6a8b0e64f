import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead, listIn } from '@/core/state/defineRequest'
import { bareTypes } from '@/core/state/requestState'
import { accLoanDep, ozaPimAccounts } from '@/features/products/holdings/state'
import type { AnyCard } from '@/features/cards/shared/card'
import { pimEtbOnboardingReducer } from '../onboarding/state'
import { OzaPimNotificationStatus, type OzaPimUserType, type TaskTypes } from '../shared/constants'
import type { Goal, Task, TaskList, TaskQuery } from '../shared/types'
import { getApiEndpointBasedOnJourney, type SendMoneyToTeenJourneyTypes } from './transfer/journeys'

/** Every request identifies the child by its customer number. */
type OfChild = { teenCif: string }

export const ozaPimChallenges = defineRead<TaskQuery & { assignedTo: string; userType: OzaPimUserType }, Task[]>(
  'OZA_PIM_CHALLENGES',
  (search) => post(Endpoints.OZA_PIM_CHALLENGES, search),
  { handleInlineError: true, response: ({ data }: { data?: TaskList }) => data?.tasks ?? [] },
)

export type NewTask = {
  name: string
  description: string
  reward: number
  deadline: string
  assignedTo: string
  taskType: TaskTypes
}
export const ozaPimAssignChallenges = defineOrder<NewTask>(
  'OZA_PIM_ASSIGN_CHALLENGES',
  (task) => post(Endpoints.OZA_PIM_ASSIGN_CHALLENGES, task),
  { refreshes: [ozaPimChallenges] },
)

export const ozaPimSavingGoals = defineRead<OfChild, Goal[]>(
  'OZA_PIM_SAVING_GOALS',
  (child) => post(Endpoints.OZA_PIM_SAVING_GOALS, child),
  { handleInlineError: true, response: listIn },
)

/** A finished task or a request for money that waits for the parent's decision. */
export type PimNotification = {
  id: string
  type: OzaPimNotificationStatus
  amount: number
  name?: string
  description?: string
  comment?: string
}
export const ozaPimNotifications = defineRead<OfChild, PimNotification[]>(
  'OZA_PIM_NOTIFICATIONS',
  (child) => post(Endpoints.OZA_PIM_NOTIFICATIONS, child),
  {
    // The bank may add kinds that this app doesn't support.
    response: ({ data }: { data?: { notifications?: PimNotification[] } }) =>
      (data?.notifications ?? []).filter(({ type }) => type in OzaPimNotificationStatus),
  },
)

const decides = { refreshes: [ozaPimChallenges, ozaPimNotifications] }

/** Only rejects. An approval pays the child, so it is a `teenTransfer`. */
export const ozaPimActionChallenges = defineOrder<
  OfChild & { urlType: OzaPimNotificationStatus; id: string; status: 'REJECTED' }
>(
  'OZA_PIM_ACTION_CHALLENGES',
  ({ urlType, ...decision }) =>
    post(
      urlType === OzaPimNotificationStatus.MONEYREQUEST
        ? Endpoints.OZA_PIM_ACTION_APPROVE_MONEY_REQUEST
        : Endpoints.OZA_PIM_ACTION_CHALLENGES,
      decision,
    ),
  { ...decides, whole: true },
)

export type ChildCards = { products?: Partial<Record<'disAllowedCard' | 'debitCard' | 'crd', AnyCard[]>> }
export const pimChildCards = defineRead<OfChild, ChildCards>(
  'PIM_CHILD_CARD_SUMMARY',
  (child) => post(Endpoints.OZA_PIM_CHILD_CARD_SUMMARY, child),
  { handleInlineError: true },
)

const E_OZA_PIM_BENEFICIARYID_NOT_FOUND = 'E_OZA_PIM_BENEFICIARYID_NOT_FOUND'

/** The child's id in the parent's list of beneficiaries. */
export const pimFetchTeenBeneId = defineRead<OfChild, { beneId: string }>(
  'PIM_FETCH_TEEN_BENE_ID',
  (child) => post(Endpoints.OZA_PIM_FETCH_TEEN_BENE_ID, child),
  {
    types: bareTypes('PIM_FETCH_TEEN_BENE_ID', 'PIM_FETCH_TEEN_BENE_ID_CLEAR'),
    response: ({ data }: { data?: { beneId?: string } }) => {
      if (!data?.beneId) throw { errorCode: E_OZA_PIM_BENEFICIARYID_NOT_FOUND }
      return { beneId: data.beneId }
    },
  },
)

type Payment = OfChild & { fromAccount: string; amount: number; finTxnNo: string }
export type Receipt = { transactionRefNo?: string }

export const teenTransfer = defineOrder<
  Payment & { journeyType: SendMoneyToTeenJourneyTypes } & ({ beneId: string } | { id: string; status: 'APPROVED' }),
  Receipt
>('PIM_TEEN_TRANSFER', ({ journeyType, ...payment }) => post(getApiEndpointBasedOnJourney(journeyType), payment), {
  ...decides,
  refreshes: [...decides.refreshes, ozaPimAccounts, accLoanDep],
})

export const pocketMoney = defineOrder<
  Payment & { beneId: string; frequency: string; startDate: string; endDate: string },
  Receipt
>('PIM_SCHEDULE_POCKET_MONEY', (order) => post(Endpoints.OZA_PIM_SCHEDULE_POCKET_MONEY, order), {
  movesMoney: true,
})

export const ozaPimParentReducer = combineReducers({
  pimEtbOnboarding: pimEtbOnboardingReducer,
  tasks: combineReducers({
    task: ozaPimChallenges.reducer,
    taskAssign: ozaPimAssignChallenges.reducer,
    taskAction: ozaPimActionChallenges.reducer,
  }),
  goals: combineReducers({ savingGoals: ozaPimSavingGoals.reducer }),
  notifications: combineReducers({ ozaPimNotifications: ozaPimNotifications.reducer }),
  childCards: combineReducers({ summary: pimChildCards.reducer }),
  teenMoneyTransfer: combineReducers({ teenBeneDetails: pimFetchTeenBeneId.reducer }),
})
