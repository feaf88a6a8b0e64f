import { Page, rules, TextField, useForm } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { finishJourney, navigate } from '@/core/navigation/navigationService'
import {
  type ROUTE_PIMCHILD_CREATE_GOALS_DETAILS,
  ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS,
  ROUTE_PIMCHILD_GOALS_VIEW,
  ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { GoalPicture } from '../../shared/GoalPicture'
import { ChildResult } from '../components/ChildResult'
import { showChildError } from '../errors'
import { useLostGoalOrder } from '../goals/useLostGoalOrder'
import { BOW_SUCCESS_ANIMATION_URL } from '../pictures'
import { pimChildCreateGoal } from '../state'
import { useChildText } from '../useChildText'

const limits = { currency: 'AED', min: 10, max: 50_000 }

export function PimChildCreateGoalDetailsScreen({ route }: ScreenProps<typeof ROUTE_PIMCHILD_CREATE_GOALS_DETAILS>) {
  const text = useChildText('goals.create.details')
  const goalCategory = route.params.type
  const form = useForm({ name: '', amount: '' }, { name: rules.required(), amount: validAmount(limits) })
  const { send, waiting } = useOrder(pimChildCreateGoal, {
    onSuccess: ({ accountNo }, { goalName }) =>
      finishJourney(ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS, { goalName, accountNo }),
    onError: () => showChildError('CREATE_GOAL_ERROR'),
    lost: useLostGoalOrder(),
  })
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

export function PimChildGoalCreatedScreen({ route }: ScreenProps<typeof ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS>) {
  const text = useChildText('goals.create.success')
  const { goalName = '', accountNo } = route.params
  const topUp = () => {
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
