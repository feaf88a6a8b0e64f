import { StyleSheet, View } from 'react-native'
import { Loaded, Permission, ProgressBar, Section, SkeletonBlock, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { navigate } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_NEW_MONEY_TRANSFER,
  NAVIGATOR_PIMCHILD_CREATE_GOALS_STACK,
  NAVIGATOR_PIMCHILD_GOALS_STACK,
  NAVIGATOR_PIMCHILD_TASKS_STACK,
  ROUTE_KYS_STACK,
  ROUTE_PIMCHILD_REQUESTMONEY_AMOUNT,
} from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { aed } from '@/core/utils/amounts'
import { Drawing, Film } from '@/features/campaigns/shared/pictures'
import { TaskSearch } from '../../../shared/constants'
import { progressOf, remainingOf } from '../../../shared/goalProgress'
import { Fact } from '../../../shared/Fact'
import { Beside, Cue, RectangularCard, SquareCard, Tile } from '../../components/cards'
import {
  GOALS_ANIMATION_URL,
  ROCKET_ANIMATION_URL,
  SEND_MONEY_ANIMATION_URL,
  TASK_FLAG_IMAGE,
  WEIGHT_LIFTING_ANIMATION_URL,
  WHISTLE_ANIMATION_URL,
} from '../../pictures'
import { usePimChildTasks } from '../../tasks/usePimChildTasks'
import { usePimChildAccountDetails } from '../../usePimChildAccountDetails'

const Headline = ({ url, children }: { url: string; children: string }) => (
  <Beside picture={<Film url={url} loop={false} width={56} height={56} />}>
    <Text variant="subtitle2Bold">{children}</Text>
  </Beside>
)

function PimChildRequestMoneyCard() {
  const text = useTexts('codes.oza.pim.child.dashboard')
  return (
    <Permission restrictKeys={[ActionKeys.PIMCHILD_REQUEST_MONEY_VIEW]}>
      <SquareCard
        tint="primary"
        message={text('requestMoney')}
        animationUrl={SEND_MONEY_ANIMATION_URL}
        onPress={() => navigate(ROUTE_PIMCHILD_REQUESTMONEY_AMOUNT)}
      />
    </Permission>
  )
}

function PimChildSendMoneyCard() {
  const text = useTexts('codes.oza.pim.child.dashboard')
  return (
    <Permission restrictKeys={[ActionKeys.PIMCHILD_SEND_MONEY_VIEW]}>
      <SquareCard
        tint="action"
        message={text('sendMoney')}
        animationUrl={ROCKET_ANIMATION_URL}
        onPress={() => navigate(NAVIGATOR_NEW_MONEY_TRANSFER, { enableBack: true })}
      />
    </Permission>
  )
}

export function PimChildMoneyCards() {
  const text = useTexts('codes.oza.pim.child.dashboard')
  return (
    <Section title={text('requestOrSendMoney')}>
      <View style={styles.pair}>
        <View style={styles.half}>
          <PimChildRequestMoneyCard />
        </View>
        <View style={styles.half}>
          <PimChildSendMoneyCard />
        </View>
      </View>
    </Section>
  )
}

export function PimChildGoalsCard() {
  const text = useTexts('codes.oza.pim.child.dashboard.goalsCard')
  const { goalAccounts, currentSavings, totalGoalAmount: target } = usePimChildAccountDetails()
  const progress = progressOf(currentSavings, target ?? 0)
  return (
    <Section title={text('title')}>
      {goalAccounts.length ? (
        <Tile onPress={() => navigate(NAVIGATOR_PIMCHILD_GOALS_STACK, { enableBack: true })}>
          <Headline url={GOALS_ANIMATION_URL}>{text('hasGoals.savingsGoals', { count: goalAccounts.length })}</Headline>
          {target !== undefined && (
            <>
              <ProgressBar progress={progress} height={8} />
              <Fact label={text('hasGoals.achieved')} value={`${Math.round(progress * 100)}%`} />
            </>
          )}
          <Fact label={text('hasGoals.totalAmount')} value={aed(currentSavings)} />
          {target !== undefined && (
            <Fact label={text('hasGoals.remainingAmount')} value={aed(remainingOf(currentSavings, target))} />
          )}
          <Cue>{text('hasGoals.bottomCta')}</Cue>
        </Tile>
      ) : (
        <RectangularCard
          title={text('noGoals.heading')}
          message={text('noGoals.message')}
          animationUrl={GOALS_ANIMATION_URL}
          onPress={() => navigate(NAVIGATOR_PIMCHILD_CREATE_GOALS_STACK)}
        />
      )}
    </Section>
  )
}

const openTasks = () => navigate(NAVIGATOR_PIMCHILD_TASKS_STACK, { enableBack: true })

export function PimChildTasksCard() {
  const text = useTexts('codes.oza.pim.child.dashboard.tasksCard')
  const list = usePimChildTasks([TaskSearch.IN_PROGRESS])
  return (
    <Section title={text('title')}>
      <Loaded state={list} skeleton={<SkeletonBlock />}>
        {({ tasks = [], taskCount = tasks.length }) =>
          tasks.length ? (
            <Tile onPress={openTasks}>
              <Headline url={WEIGHT_LIFTING_ANIMATION_URL}>
                {text('hasTasks.tasksProgress', { count: taskCount })}
              </Headline>
              {tasks.slice(0, 2).map(({ taskId, name }) => (
                <Beside key={taskId} picture={<Drawing uri={TASK_FLAG_IMAGE} width={20} height={20} />}>
                  <Text>{name}</Text>
                </Beside>
              ))}
              <Cue>{text('hasTasks.bottomCta')}</Cue>
            </Tile>
          ) : (
            <RectangularCard
              title={text('noTasks.heading')}
              message={text('noTasks.message')}
              animationUrl={WEIGHT_LIFTING_ANIMATION_URL}
              onPress={openTasks}
            />
          )
        }
      </Loaded>
    </Section>
  )
}

export function PimChildKnowYourSpendingCard() {
  const text = useTexts('codes.oza.pim.child.dashboard.knowYourSpending')
  return (
    <Section title={text('title')}>
      <RectangularCard
        tint="primary"
        title={text('heading')}
        message={text('message')}
        animationUrl={WHISTLE_ANIMATION_URL}
        onPress={() => navigate(ROUTE_KYS_STACK)}
      />
    </Section>
  )
}

const styles = StyleSheet.create({ pair: { flexDirection: 'row', gap: spacing.md }, half: { flex: 1 } })
