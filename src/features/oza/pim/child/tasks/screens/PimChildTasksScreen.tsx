import { StyleSheet, View } from 'react-native'
import { Button, ColourTag, Loaded, Page, Section, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard, navigate } from '@/core/navigation/navigationService'
import { ROUTE_PIMCHILD_COMPLETE_TASK, type ROUTE_PIMCHILD_TASKS_VIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import { aed } from '@/core/utils/amounts'
import { daysUntil, getFormattedDate } from '@/core/utils/dates'
import { Film } from '@/features/campaigns/shared/pictures'
import { OzaPimUserType, TaskSearch } from '../../../shared/constants'
import type { Task } from '../../../shared/types'
import { Tile } from '../../components/cards'
import { EMPTY_POCKET_BROKEN_WEIGHTS_ANIMATION_URL } from '../../pictures'
import { usePimChildTasks } from '../usePimChildTasks'

const { IN_PROGRESS, COMPLETED, APPROVED, REJECTED } = TaskSearch
const groups: [name: 'open' | 'waiting' | 'past', statuses: string[]][] = [
  ['open', [IN_PROGRESS]],
  ['waiting', [COMPLETED]],
  ['past', [APPROVED, REJECTED]],
]

export default function PimChildTasksScreen({ route }: ScreenProps<typeof ROUTE_PIMCHILD_TASKS_VIEW>) {
  const text = useTexts('codes.oza.pim.child.tasks.list')
  const list = usePimChildTasks([IN_PROGRESS, COMPLETED, APPROVED, REJECTED])
  const picture = <Film url={EMPTY_POCKET_BROKEN_WEIGHTS_ANIMATION_URL} loop={false} width={140} height={140} />
  return (
    <Page title={text('title')} onBack={!!route.params?.enableBack && backToDashboard}>
      <Loaded
        state={list}
        isEmpty={({ tasks }) => !tasks?.length}
        empty={{ title: text('none'), text: text('noneText'), picture }}
      >
        {({ tasks = [] }) =>
          groups.map(([group, statuses]) => {
            const own = tasks.filter(({ status }) => statuses.includes(status))
            return (
              own.length > 0 && (
                <Section key={group} title={text(group)}>
                  {own.map((task) => (
                    <TaskCard key={task.taskId} {...task} />
                  ))}
                </Section>
              )
            )
          })
        }
      </Loaded>
    </Page>
  )
}

function TaskCard({ taskId, name, description, reward, deadline, status, rejectedBy }: Task) {
  const text = useTexts('codes.oza.pim.child.tasks.list')
  const theme = useTheme()
  const isOpen = status === IN_PROGRESS
  const isLate = daysUntil(deadline) < 0
  const end = (reject: boolean) => navigate(ROUTE_PIMCHILD_COMPLETE_TASK, { reject, taskId, reward })
  const colour = { [APPROVED]: 'semantic.success', [REJECTED]: 'neutral.BlueishGray' }[status as string] ?? 'accent'
  return (
    <Tile tint={isOpen ? 'primary' : undefined}>
      <View style={styles.row}>
        <Text variant="subtitle2Bold" style={styles.fill}>
          {name}
        </Text>
        <Text variant="subtitle2Bold" color={theme.get(colour === 'accent' ? colour : 'text')}>
          {aed(reward)}
        </Text>
      </View>
      {isOpen ? (
        <>
          {!!description && <Text>{description}</Text>}
          {!!deadline && (
            <Text variant="paragraph5" type={isLate ? 'error' : undefined}>
              {text(isLate ? 'overdue' : 'due', { date: getFormattedDate(deadline) })}
            </Text>
          )}
          <View style={styles.row}>
            <Button transparent about={name} style={styles.fill} onPress={() => end(true)}>
              {text('decline')}
            </Button>
            <Button about={name} style={styles.fill} onPress={() => end(false)}>
              {text('done')}
            </Button>
          </View>
        </>
      ) : (
        <ColourTag
          tagColor={theme.get(colour)}
          text={rejectedBy === OzaPimUserType.TEEN ? text('declined') : text(`status.${status}`, { defaultValue: '' })}
        />
      )}
    </Tile>
  )
}

const styles = StyleSheet.create({
  // With large text the reward wraps below the task's name.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.sm },
  fill: { flex: 1, minWidth: '45%' },
})
