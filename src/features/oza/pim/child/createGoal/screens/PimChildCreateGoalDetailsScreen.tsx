/*
 * Collects a name and a target amount for a new goal whose category arrives in the route
 * parameters, then sends the order that creates it. The form holds both texts with a rule for
 * each, and its submit passes them on to the order together with the category. Success ends the
 * journey on the success screen, and an error opens the child error screen.
 */
import { Page, rules, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_PIMCHILD_CREATE_GOALS_DETAILS,
  ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { GoalPicture } from '../../../shared/GoalPicture'
import { showChildError } from '../../errors'
import { useLostGoalOrder } from '../../goals/useLostGoalOrder'
import { pimChildCreateGoal } from '../../state'

/**
 * Both the validation rule and the amount field take this object, so the check and the input work
 * from the same range of 10 to 50,000 AED.
 */
const limits = { currency: 'AED', min: 10, max: 50_000 }

export default function PimChildCreateGoalDetailsScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_CREATE_GOALS_DETAILS>) {
  const text = useTexts('codes.oza.pim.child.goals.create.details')
  const goalCategory = route.params.type
  const form = useForm(
    { name: '', amount: '' },
    { name: rules.required(), amount: validAmount(limits) },
    { keeps: goalCategory },
  )
  const { send, waiting } = useOrder(pimChildCreateGoal, {
    // The account number comes from the reply and the goal name from the order that was sent. The
    // success screen needs both to offer a top-up.
    onSuccess: ({ accountNo }, { goalName }) =>
      finishJourney(ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS, { goalName, accountNo }),
    onError: () => showChildError('CREATE_GOAL_ERROR'),
    lost: useLostGoalOrder(),
  })
  // Form values are texts, so they are converted here: " Bike " and "250" go out as "Bike" and
  // 250.
  const create = form.submit(({ name, amount }) =>
    send({ goalName: name.trim(), goalCategory, goalAmount: Number(amount) }),
  )
  return (
    <Page
      title={text('title')}
      picture={<GoalPicture category={goalCategory} size={96} />}
      heading={text('heading')}
      action={{ label: text('bottomCta'), onPress: create, loading: waiting }}
    >
      <TextField label={text('name')} maxLength={30} {...form.text('name')} />
      <AmountField {...limits} label={text('amount')} suggestions={[100, 250, 500]} {...form.text('amount')} />
    </Page>
  )
}
