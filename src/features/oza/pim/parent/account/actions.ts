import type { Translate } from '@/core/i18n/textKeys'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { CardIcon, RepeatIcon, SendIcon, TargetIcon, TasksIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_CARD_CONTROL,
  ROUTE_PIMPARENT_CHILD_TASKS,
  ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY,
  ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_DETAILS,
  ROUTE_PIMPARENT_VIEW_GOALS,
} from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'

export const OzaPimActions = {
  SCHEDULE_POCKET_MONEY: 'SCHEDULE_POCKET_MONEY',
  SEND_MONEY: 'SEND_MONEY',
  TASKS: 'TASKS',
  CARD_CONTROL: 'CARD_CONTROL',
  GOALS: 'GOALS',
} as const

export const getParentActionItems = (t: Translate) =>
  [
    {
      id: OzaPimActions.SCHEDULE_POCKET_MONEY,
      text: t('codes.oza.pim.parent.dashboard.actions.schedulePocketMoney'),
      icon: RepeatIcon,
      route: ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY,
      analyticsId: ClickEventCodes.PARENT_SCHEDULE_POCKET_MONEY,
      accessKeys: [ActionKeys.PIMPARENT_POCKETMONEY_VIEW],
    },
    {
      id: OzaPimActions.SEND_MONEY,
      text: t('codes.oza.pim.parent.dashboard.actions.sendMoney'),
      icon: SendIcon,
      route: ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_DETAILS,
      analyticsId: ClickEventCodes.PARENT_SEND_MONEY,
      accessKeys: [ActionKeys.PIMPARENT_SENDMONEY_VIEW],
    },
    {
      id: OzaPimActions.TASKS,
      text: t('codes.oza.pim.parent.dashboard.actions.tasks'),
      icon: TasksIcon,
      route: ROUTE_PIMPARENT_CHILD_TASKS,
      analyticsId: ClickEventCodes.PARENT_TASKS,
      accessKeys: [ActionKeys.PIMPARENT_TASKS_VIEW],
    },
    {
      id: OzaPimActions.CARD_CONTROL,
      text: t('codes.oza.pim.parent.dashboard.actions.cardControl'),
      icon: CardIcon,
      route: ROUTE_CARD_CONTROL,
      analyticsId: ClickEventCodes.PARENT_CARD_CONTROL,
      accessKeys: [ActionKeys.PIMPARENT_CHILDCARDCONTROL],
    },
    {
      id: OzaPimActions.GOALS,
      text: t('codes.oza.pim.parent.dashboard.actions.goals'),
      icon: TargetIcon,
      route: ROUTE_PIMPARENT_VIEW_GOALS,
      analyticsId: ClickEventCodes.PARENT_GOALS,
      accessKeys: [ActionKeys.PIMPARENT_GOALS_VIEW],
    },
  ] as const
