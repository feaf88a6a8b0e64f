import { useTranslation } from 'react-i18next'
import { ListPage, ListRow } from '@/core/components'
import { CashIcon, TasksIcon } from '@/core/components/icons/drawings'
import type { KeyIn } from '@/core/i18n/textKeys'
import {
  ROUTE_PIMPARENT_CHALLENGE_ACTION_SCREEN,
  type ROUTE_PIMPARENT_NOTIFICATIONS_LIST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useFreshRead } from '@/core/state/useFreshRead'
import { aed } from '@/core/utils/amounts'
import { OzaPimNotificationStatus } from '../../../shared/constants'
import { ozaPimNotifications } from '../../state'

export default function PimParentNotificationsScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_NOTIFICATIONS_LIST>) {
  const child = route.params
  const { t } = useTranslation()
  const text = (key: KeyIn<'codes.oza.pim.parent.dashboard'>, values = {}) =>
    t(`codes.oza.pim.parent.dashboard.${key}`, { name: child.title, ...values })
  const state = useFreshRead(ozaPimNotifications, { teenCif: child.customerCif }, { hidesStale: true })
  return (
    <ListPage
      title={text('notifications')}
      intro={state.response?.length ? text('reviewNotifications') : undefined}
      state={state}
      empty={{ title: text('noNotifications'), text: text('noNotificationsText') }}
      row={(notification) => {
        const { type, name, amount, description } = notification
        const isTask = type === OzaPimNotificationStatus.TASK
        return (
          <ListRow
            icon={isTask ? <TasksIcon /> : <CashIcon />}
            title={text(isTask ? 'taskRequest' : 'moneyRequest', { task: name, amount: aed(amount) })}
            text={isTask ? aed(amount) : description}
            onPress={() => navigation.navigate(ROUTE_PIMPARENT_CHALLENGE_ACTION_SCREEN, { ...notification, child })}
          />
        )
      }}
    />
  )
}
