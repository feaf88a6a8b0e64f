/*
 * Confirms that a goal was created and offers to put money into it straight away, using the name
 * and account number from the route parameters.
 */
import { useTexts } from '@/core/i18n/useTexts'
import { navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS,
  ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS,
  ROUTE_PIMCHILD_GOALS_VIEW,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ChildResult } from '../../components/ChildResult'
import { BOW_SUCCESS_ANIMATION_URL } from '../../pictures'

export default function PimChildGoalCreatedScreen({ route }: ScreenProps<typeof ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS>) {
  const text = useTexts('codes.oza.pim.child.goals.create.success')
  // A missing name becomes an empty string, so the success text and the top-up description still
  // get a string.
  const { goalName = '', accountNo } = route.params
  const topUp = () => {
    // Comes before the top-up step, so a child whose new goal has no account number still lands on
    // the goals view.
    navigate(ROUTE_PIMCHILD_GOALS_VIEW)
    if (accountNo)
      navigate(ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS, { toAccountDetails: { accountDesc: goalName, accountNo } })
  }
  return (
    <ChildResult
      animationUrl={BOW_SUCCESS_ANIMATION_URL}
      title={text('heading')}
      text={text('subHeading', { goalName })}
      action={{ label: text('primaryButton'), onPress: topUp }}
      homeLabel={text('secondaryButton')}
    />
  )
}
