import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Loaded, Page, Section } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { type ROUTE_PIMPARENT_VIEW_GOALS, ROUTE_PIMPARENT_VIEW_GOALS_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { clearTransactions } from '@/features/products/state'
import { TaskStatusTypes } from '../../../shared/constants'
import { EmptyPicture } from '../../components/EmptyPicture'
import { ozaPimSavingGoals } from '../../state'
import { ParentGoalCard } from '../components/ParentGoalCard'

const sections = { activeGoal: TaskStatusTypes.ACTIVE, completedGoal: TaskStatusTypes.CLOSED }

export default function PimParentGoalsScreen({ navigation, route }: ScreenProps<typeof ROUTE_PIMPARENT_VIEW_GOALS>) {
  const { title: name, customerCif, gender } = route.params
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const text = useTexts('codes.oza.pim.parent.goals', {
    name,
    gender: t(gender === 'Male' ? 'global.he' : 'global.she'),
  })
  const state = useRead(ozaPimSavingGoals, { teenCif: customerCif })
  useEffect(() => void dispatch(clearTransactions()), [dispatch])
  const empty = {
    picture: <EmptyPicture of="noGoals" />,
    title: text('list.noGoals.heading'),
    text: text('list.noGoals.message'),
  }
  return (
    <Page title={text('list.header')}>
      <Loaded state={state} empty={empty}>
        {(goals) =>
          Object.entries(sections).map(([section, status]) => {
            const shown = goals.filter((goal) => goal.status === status)
            return (
              shown.length > 0 && (
                <Section key={section} title={text(section, { defaultValue: '' })}>
                  {shown.map((goal) => (
                    <ParentGoalCard
                      key={goal.number}
                      goal={goal}
                      onCardClick={() => navigation.navigate(ROUTE_PIMPARENT_VIEW_GOALS_DETAILS, goal)}
                    />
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
