import { BottomNavs, PimChildBottomNavs } from '@/core/navigation/bottomNavs'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { ProductDetails } from '@/features/products/shared/types'
import type { ChildGoalCategories } from '../shared/constants'
import type { Goal } from '../shared/types'
import type { GoalAction } from './goals/goalActions'

export type Article = { title: string; imageUrl: string; shortDesc: string; detailedDesc: string }

/** The child's home page and the screens that it opens. */
export const pimChildDashboardRoutes = journey('signedIn', () => import('./PimChildDashboardStack'), {
  [names.NAVIGATOR_PIM_CHILD_STACK]: names.ROUTE_PIMCHILD_DASHBOARD,
  [names.ROUTE_PIMCHILD_DASHBOARD]: screen({
    entry: true,
    needs: ActionKeys.PIMCHILD_DASHBOARD_VIEW,
    tab: BottomNavs.Main,
  }),
  [names.ROUTE_PIMCHILD_REQUESTMONEY_AMOUNT]: screen(),
  [names.ROUTE_PIMCHILD_REQUESTMONEY_DESC]: screen<{ selectedAmount: string }>(),
  [names.ROUTE_PIMCHILD_REQUESTMONEY_SUCCESS]: screen(),
  [names.ROUTE_PIMCHILD_AVATARS]: screen(),
  [names.ROUTE_CARD_ACTIVATION_STEPS]: screen(),
  [names.ROUTE_PIM_CHILD_ERROR]: screen<{ errorCode?: string; animationUrl?: string; hideBackHomeButton?: boolean }>({
    shared: true,
  }),
})

export const pimChildGoalsRoutes = journey('signedIn', () => import('./goals/PimChildGoalsStack'), {
  [names.NAVIGATOR_PIMCHILD_GOALS_STACK]: names.ROUTE_PIMCHILD_GOALS_VIEW,
  [names.ROUTE_PIMCHILD_GOALS_VIEW]: screen<{ enableBack?: boolean }>({
    entry: true,
    needs: ActionKeys.PIMCHILD_GOALS_VIEW,
    tab: PimChildBottomNavs.Goals,
  }),
  [names.ROUTE_PIMCHILD_GOAL_DETAILS]: screen<{ goalDetails: Goal }>(),
  [names.ROUTE_PIMCHILD_GOAL_ACCOUNT_DETAILS]: screen<{ productDetails: ProductDetails }>(),
  [names.ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS]: screen<{
    toAccountDetails: { accountDesc: string; accountNo: string }
  }>(),
  [names.ROUTE_PIMCHILD_GOAL_TOP_UP_SUCCESS]: screen<{
    transactionRefNo?: string
    mwReferenceNo?: string
    paidAmount: number
  }>(),
  [names.ROUTE_PIMCHILD_COMPLETE_GOAL_LANDING]: screen<{ type: GoalAction; goalDetails: Goal }>(),
  [names.ROUTE_PIMCHILD_COMPLETE_GOAL_REASON]: screen<{ type: GoalAction; goalDetails: Goal }>(),
  [names.ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS]: screen<{ type: GoalAction; saved: number }>(),
})

export const pimChildCreateGoalsRoutes = journey('signedIn', () => import('./createGoal/PimChildCreateGoalsStack'), {
  [names.NAVIGATOR_PIMCHILD_CREATE_GOALS_STACK]: names.ROUTE_PIMCHILD_CREATE_GOALS_SELECT,
  [names.ROUTE_PIMCHILD_CREATE_GOALS_SELECT]: screen({ entry: true, needs: ActionKeys.PIMCHILD_GOALS_VIEW }),
  [names.ROUTE_PIMCHILD_CREATE_GOALS_DETAILS]: screen<{ type: ChildGoalCategories }>(),
  [names.ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS]: screen<{ goalName?: string; accountNo?: string }>(),
})

export const pimChildTasksRoutes = journey('signedIn', () => import('./tasks/PimChildTasksStack'), {
  [names.NAVIGATOR_PIMCHILD_TASKS_STACK]: names.ROUTE_PIMCHILD_TASKS_VIEW,
  [names.ROUTE_PIMCHILD_TASKS_VIEW]: screen<{ enableBack?: boolean }>({
    entry: true,
    needs: ActionKeys.PIMCHILD_TASKS_VIEW,
    tab: PimChildBottomNavs.Tasks,
  }),
  [names.ROUTE_PIMCHILD_COMPLETE_TASK]: screen<{ reject?: boolean; taskId: string; reward?: number }>(),
  [names.ROUTE_PIMCHILD_COMPLETE_TASK_SUCCESS]: screen<{ reject?: boolean; reward?: number }>(),
})

export const pimChildMyAccountRoutes = journey('signedIn', () => import('./myAccount/PimChildMyAccountStack'), {
  [names.ROUTE_PIMCHILD_MYACCOUNT_STACK]: names.ROUTE_PIMCHILD_MYACCOUNT_CHECK,
  [names.ROUTE_PIMCHILD_MYACCOUNT_CHECK]: screen({
    entry: true,
    needs: ActionKeys.PIMCHILD_MYACCOUNT_VIEW,
    tab: PimChildBottomNavs.MyAccount,
  }),
})

export const knowYourSavingsRoutes = journey('signedIn', () => import('./articles/KnowYourSavingsStack'), {
  [names.ROUTE_KYS_STACK]: names.ROUTE_KYS_LIST,
  [names.ROUTE_KYS_LIST]: screen({ entry: true, needs: ActionKeys.PIMCHILD_KNOW_YOUR_SPENDING_VIEW }),
  [names.ROUTE_KYS_DETAILS]: screen<{ article: Article }>(),
})
