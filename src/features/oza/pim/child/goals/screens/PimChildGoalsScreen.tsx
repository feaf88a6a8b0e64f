import { useTranslation } from 'react-i18next'
import { ListRow, Loaded, Page, ProgressBar, Section, Text } from '@/core/components'
import { CheckIcon, CloseIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard, navigate } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_PIMCHILD_CREATE_GOALS_STACK,
  ROUTE_PIMCHILD_GOAL_DETAILS,
  type ROUTE_PIMCHILD_GOALS_VIEW,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useFreshRead } from '@/core/state/useFreshRead'
import { aed } from '@/core/utils/amounts'
import { Film } from '@/features/campaigns/shared/pictures'
import { GoalPicture } from '../../../shared/GoalPicture'
import { TaskStatusTypes } from '../../../shared/constants'
import { getGoalInfo, progressOf } from '../../../shared/goalProgress'
import type { Goal } from '../../../shared/types'
import { Beside, Cue, Tile } from '../../components/cards'
import { GOALS_ANIMATION_URL } from '../../pictures'
import { AccountStatusForPimChildDashboard, pimChildViewGoals } from '../../state'
import { usePimChildAccountDetails } from '../../usePimChildAccountDetails'

export default function PimChildGoalsScreen({ navigation, route }: ScreenProps<typeof ROUTE_PIMCHILD_GOALS_VIEW>) {
  const text = useTexts('codes.oza.pim.child.goals.view')
  const list = useFreshRead(pimChildViewGoals)
  const isWaiting = usePimChildAccountDetails().accountStatus === AccountStatusForPimChildDashboard.NOT_YET_ACTIVATED
  const create = () => navigation.navigate(NAVIGATOR_PIMCHILD_CREATE_GOALS_STACK)
  const empty = {
    title: text('none'),
    text: text(isWaiting ? 'notYet' : 'noneText'),
    picture: <Film url={GOALS_ANIMATION_URL} loop={false} width={140} height={140} />,
  }
  const inStatus = (wanted: TaskStatusTypes) => list.response?.filter(({ status }) => status === wanted) ?? []
  const closed = inStatus(TaskStatusTypes.CLOSED)

  return (
    <Page
      title={text('title')}
      onBack={!!route.params?.enableBack && backToDashboard}
      action={isWaiting ? undefined : { label: text('newGoal'), onPress: create }}
    >
      <Loaded state={list} empty={empty}>
        {() => inStatus(TaskStatusTypes.ACTIVE).map((goal) => <GoalCard key={goal.accountNumber} goal={goal} />)}
      </Loaded>
      {closed.length > 0 && (
        <Section title={text('past')} gap="none">
          {closed.map(({ accountNumber, goalName, goalAmount, isAchieved = true }) => (
            <ListRow
              key={accountNumber}
              icon={isAchieved ? <CheckIcon /> : <CloseIcon />}
              title={goalName}
              text={text(isAchieved ? 'achieved' : 'closed')}
              value={aed(goalAmount)}
            />
          ))}
        </Section>
      )}
    </Page>
  )
}

function GoalCard({ goal }: { goal: Goal }) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.child.goals.view')
  const { goalName, goalCategory, goalAmount, availableBalance } = goal
  return (
    <Tile
      tint={availableBalance >= goalAmount ? 'primary' : undefined}
      onPress={() => navigate(ROUTE_PIMCHILD_GOAL_DETAILS, { goalDetails: goal })}
    >
      <Beside picture={<GoalPicture category={goalCategory} size={64} />}>
        <Text variant="subtitle2Bold">{goalName}</Text>
        <Cue>{getGoalInfo(t, availableBalance, goalAmount).text}</Cue>
      </Beside>
      <ProgressBar progress={progressOf(availableBalance, goalAmount)} height={8} />
      <Text>{text('savedOf', { saved: aed(availableBalance), target: aed(goalAmount) })}</Text>
    </Tile>
  )
}
