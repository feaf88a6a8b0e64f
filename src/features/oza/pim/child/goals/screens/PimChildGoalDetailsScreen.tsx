/*
 * Shows one goal with its progress and the actions open to it. The balance and target give a
 * status, which selects the heading, the animation and the list of actions. A tap then leads to
 * the account details, the top-up step or the landing step for ending the goal, and the goal or
 * its account number goes along.
 */
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ListRow, Loader, Page, ProductType, Section } from '@/core/components'
import {
  ROUTE_PIMCHILD_COMPLETE_GOAL_LANDING,
  ROUTE_PIMCHILD_GOAL_ACCOUNT_DETAILS,
  type ROUTE_PIMCHILD_GOAL_DETAILS,
  ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { SetSelectedProductDetails } from '@/features/products/state'
import { ChildGoalCategories } from '../../../shared/constants'
import { getGoalInfo, getGoalStatusUrls, GOAL_COMPLETION_STATUS } from '../../../shared/goalProgress'
import { pimChildFetchGoalDetails } from '../../state'
import { PimChildGoalAmountCard } from '../components/PimChildGoalAmountCard'
import { getGoalAccountActions, GOAL_ACCOUNT_ACTIONS, type GoalAction } from '../goalActions'
import { useNewestGoal } from '../useNewestGoal'

export default function PimChildGoalDetailsScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_GOAL_DETAILS>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  // The route parameter may be older than the goal's present state, so everything below works from
  // the hook's result.
  const goalDetails = useNewestGoal(route.params.goalDetails)
  // A goal without a category is treated as OTHERS, which also gives the lower-casing below a
  // string to work on.
  const {
    goalName,
    goalCategory = ChildGoalCategories.OTHERS,
    goalAmount,
    availableBalance,
    accountNumber,
  } = goalDetails
  const { text: cheer, status } = getGoalInfo(t, availableBalance, goalAmount)
  // The store is filled before the navigation, so the account details screen can find a selected
  // product with the same account number as soon as it opens.
  const account = useLazyRead(pimChildFetchGoalDetails, {
    onSuccess: (productDetails) => {
      // The nickname editor changes the selected product.
      dispatch(
        SetSelectedProductDetails({ identifier: accountNumber, productType: ProductType.Account, productDetails }),
      )
      navigation.navigate(ROUTE_PIMCHILD_GOAL_ACCOUNT_DETAILS, { productDetails })
    },
  })

  // Handles the actions by elimination: account details first, then anything that is not ADD_MONEY
  // goes to the landing step. A new action would therefore end up there too unless it gets its own
  // check.
  const act = (type: GoalAction) => {
    // Stays on this screen while the details are read, with a loader on the row; the navigation
    // follows in onSuccess.
    if (type === GOAL_ACCOUNT_ACTIONS.ACCOUNT_DETAILS) return account.send(accountNumber)
    if (type !== GOAL_ACCOUNT_ACTIONS.ADD_MONEY)
      return navigation.navigate(ROUTE_PIMCHILD_COMPLETE_GOAL_LANDING, { type, goalDetails })
    const toAccountDetails = { accountDesc: goalName, accountNo: accountNumber }
    navigation.navigate(ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS, { toAccountDetails })
  }

  // Completing is offered only for the COMPLETE status. Each other status leaves money transfers
  // enabled and offers closing.
  return (
    <Page title={goalName} heading={cheer}>
      <PimChildGoalAmountCard goalDetails={goalDetails} {...getGoalStatusUrls(goalCategory.toLowerCase(), status)} />
      <Section gap="none">
        {getGoalAccountActions(status === GOAL_COMPLETION_STATUS.COMPLETE, t).map(
          ({ id, text, icon: Mark, isDisabled }) => (
            <ListRow
              key={id}
              icon={<Mark />}
              title={text}
              disabled={isDisabled}
              value={id === GOAL_ACCOUNT_ACTIONS.ACCOUNT_DETAILS && account.waiting && <Loader />}
              onPress={() => act(id)}
            />
          ),
        )}
      </Section>
    </Page>
  )
}
