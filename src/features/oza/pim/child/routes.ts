import {
  NAVIGATOR_PIMCHILD_CREATE_GOALS_STACK,
  NAVIGATOR_PIMCHILD_GOALS_STACK,
  NAVIGATOR_PIMCHILD_TASKS_STACK,
  NAVIGATOR_PIM_CHILD_STACK,
  ROUTE_CARD_ACTIVATION_STEPS,
  ROUTE_KYS_DETAILS,
  ROUTE_KYS_LIST,
  ROUTE_KYS_STACK,
  ROUTE_PIMCHILD_AVATARS,
  ROUTE_PIMCHILD_COMPLETE_GOAL_LANDING,
  ROUTE_PIMCHILD_COMPLETE_GOAL_REASON,
  ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS,
  ROUTE_PIMCHILD_COMPLETE_TASK,
  ROUTE_PIMCHILD_COMPLETE_TASK_SUCCESS,
  ROUTE_PIMCHILD_CREATE_GOALS_DETAILS,
  ROUTE_PIMCHILD_CREATE_GOALS_SELECT,
  ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS,
  ROUTE_PIMCHILD_DASHBOARD,
  ROUTE_PIMCHILD_GOALS_VIEW,
  ROUTE_PIMCHILD_GOAL_ACCOUNT_DETAILS,
  ROUTE_PIMCHILD_GOAL_DETAILS,
  ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS,
  ROUTE_PIMCHILD_GOAL_TOP_UP_SUCCESS,
  ROUTE_PIMCHILD_MYACCOUNT_CHECK,
  ROUTE_PIMCHILD_MYACCOUNT_STACK,
  ROUTE_PIMCHILD_REQUESTMONEY_AMOUNT,
  ROUTE_PIMCHILD_REQUESTMONEY_DESC,
  ROUTE_PIMCHILD_REQUESTMONEY_SUCCESS,
  ROUTE_PIMCHILD_TASKS_VIEW,
  ROUTE_PIM_CHILD_ERROR,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { BottomNavs, PimChildBottomNavs } from '@/core/navigation/bottomNavs'
import type { ProductDetails } from '@/features/products/types'
import type { ChildGoalCategories } from '../shared/constants'
import type { Goal } from '../shared/types'
import type { GoalAction } from './goals/goalActions'

export type Article = { title: string; imageUrl: string; shortDesc: string; detailedDesc: string }

/** A child's home, and what is done from it. */
export const pimChildDashboardRoutes = journey('signedIn', () => import('./PimChildDashboardStack'), {
  [NAVIGATOR_PIM_CHILD_STACK]: ROUTE_PIMCHILD_DASHBOARD,
  [ROUTE_PIMCHILD_DASHBOARD]: screen({ entry: true, tab: BottomNavs.Main }),
  [ROUTE_PIMCHILD_REQUESTMONEY_AMOUNT]: screen(),
  [ROUTE_PIMCHILD_REQUESTMONEY_DESC]: screen<{ selectedAmount: string }>(),
  [ROUTE_PIMCHILD_REQUESTMONEY_SUCCESS]: screen(),
  [ROUTE_PIMCHILD_AVATARS]: screen(),
  [ROUTE_CARD_ACTIVATION_STEPS]: screen(),
  [ROUTE_PIM_CHILD_ERROR]: screen<{ errorCode?: string; animationUrl?: string; hideBackHomeButton?: boolean }>({
    shared: true,
  }),
})

export const pimChildGoalsRoutes = journey('signedIn', () => import('./goals/PimChildGoalsStack'), {
  [NAVIGATOR_PIMCHILD_GOALS_STACK]: ROUTE_PIMCHILD_GOALS_VIEW,
  [ROUTE_PIMCHILD_GOALS_VIEW]: screen<{ enableBack?: boolean }>({ entry: true, tab: PimChildBottomNavs.Goals }),
  [ROUTE_PIMCHILD_GOAL_DETAILS]: screen<{ goalDetails: Goal }>(),
  [ROUTE_PIMCHILD_GOAL_ACCOUNT_DETAILS]: screen<{ productDetails: ProductDetails }>(),
  [ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS]: screen<{ toAccountDetails: { accountDesc: string; accountNo: string } }>(),
  [ROUTE_PIMCHILD_GOAL_TOP_UP_SUCCESS]: screen<{
    transactionRefNo?: string
    mwReferenceNo?: string
    paidAmount: number
  }>(),
  [ROUTE_PIMCHILD_COMPLETE_GOAL_LANDING]: screen<{ type: GoalAction; goalDetails: Goal }>(),
  [ROUTE_PIMCHILD_COMPLETE_GOAL_REASON]: screen<{ type: GoalAction; goalAccountNo: string }>(),
  [ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS]: screen<{ type: GoalAction }>(),
})

export const pimChildCreateGoalsRoutes = journey('signedIn', () => import('./createGoal/PimChildCreateGoalsStack'), {
  [NAVIGATOR_PIMCHILD_CREATE_GOALS_STACK]: ROUTE_PIMCHILD_CREATE_GOALS_SELECT,
  [ROUTE_PIMCHILD_CREATE_GOALS_SELECT]: screen({ entry: true }),
  [ROUTE_PIMCHILD_CREATE_GOALS_DETAILS]: screen<{ type: ChildGoalCategories }>(),
  [ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS]: screen<{ goalName?: string; accountNo?: string }>(),
})

export const pimChildTasksRoutes = journey('signedIn', () => import('./tasks/PimChildTasksStack'), {
  [NAVIGATOR_PIMCHILD_TASKS_STACK]: ROUTE_PIMCHILD_TASKS_VIEW,
  [ROUTE_PIMCHILD_TASKS_VIEW]: screen<{ enableBack?: boolean }>({ entry: true, tab: PimChildBottomNavs.Tasks }),
  [ROUTE_PIMCHILD_COMPLETE_TASK]: screen<{ reject?: boolean; taskId: string; reward?: number }>(),
  [ROUTE_PIMCHILD_COMPLETE_TASK_SUCCESS]: screen<{ reject?: boolean; reward?: number }>(),
})

export const pimChildMyAccountRoutes = journey('signedIn', () => import('./myAccount/PimChildMyAccountStack'), {
  [ROUTE_PIMCHILD_MYACCOUNT_STACK]: ROUTE_PIMCHILD_MYACCOUNT_CHECK,
  [ROUTE_PIMCHILD_MYACCOUNT_CHECK]: screen({ entry: true, tab: PimChildBottomNavs.MyAccount }),
})

export const knowYourSavingsRoutes = journey('signedIn', () => import('./articles/KnowYourSavingsStack'), {
  [ROUTE_KYS_STACK]: ROUTE_KYS_LIST,
  [ROUTE_KYS_LIST]: screen({ entry: true }),
  [ROUTE_KYS_DETAILS]: screen<{ article: Article }>(),
})
