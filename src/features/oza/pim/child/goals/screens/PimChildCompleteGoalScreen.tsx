/*
 * Opens the ending of a goal, either by completing it on the spot or by leading on to the reason
 * step. The action type selects the texts, the picture and the buttons. The shared hook provides
 * the goal to show, sends the order when completing, and adds a notice in that case.
 */
import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import {
  type ROUTE_PIMCHILD_COMPLETE_GOAL_LANDING,
  ROUTE_PIMCHILD_COMPLETE_GOAL_REASON,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { Drawing } from '@/features/campaigns/shared/pictures'
import { GOAL_COMPLETED_IMAGE, RUNNING_TO_SUMMIT_IMAGE } from '../../pictures'
import { PrimaryAccount } from '../components/PrimaryAccount'
import { isCompleting } from '../goalActions'
import { usePimChildCompleteGoal } from '../usePimChildCompleteGoal'

export default function PimChildCompleteGoalScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_COMPLETE_GOAL_LANDING>) {
  const { type } = route.params
  // Any type other than COMPLETE_GOAL gets the closing texts, in line with the picture and the
  // branch below.
  const text = useTexts(
    isCompleting(type)
      ? 'codes.oza.pim.child.goals.complete.landing.complete'
      : 'codes.oza.pim.child.goals.complete.landing.close',
  )
  const { goal, notice, isReady, loading, triggerCompleteGoalRequest } = usePimChildCompleteGoal(
    type,
    route.params.goalDetails,
  )
  const page = {
    title: text('title'),
    picture: <Drawing uri={isCompleting(type) ? GOAL_COMPLETED_IMAGE : RUNNING_TO_SUMMIT_IMAGE} height={180} />,
    heading: text('heading'),
    intro: text('message', { amount: aed(goal.availableBalance) }),
  }
  // Only this branch sends an order, so only it shows the notice, the primary account and the
  // readiness check. The trigger is wrapped in an arrow function so that the press event cannot
  // arrive as a reason code.
  if (isCompleting(type))
    return (
      <Page
        {...page}
        footer={notice}
        action={{ label: text('primaryCta'), onPress: () => triggerCompleteGoalRequest(), disabled: !isReady, loading }}
      >
        <PrimaryAccount />
      </Page>
    )

  // Hands on the goal from the hook instead of the one in the route parameters, so the reason step
  // starts from the record whose balance was shown here.
  const close = () => navigation.navigate(ROUTE_PIMCHILD_COMPLETE_GOAL_REASON, { type, goalDetails: goal })
  return (
    <Page
      {...page}
      action={{ label: text('primaryCta'), onPress: () => navigation.goBack() }}
      secondary={{ label: text('secondaryCta'), onPress: close }}
    />
  )
}
