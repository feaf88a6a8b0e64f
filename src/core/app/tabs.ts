import {
  BillIcon,
  GiftIcon,
  HomeIcon,
  MoreIcon,
  SendIcon,
  TargetIcon,
  TasksIcon,
  TransferIcon,
  UserIcon,
  WalletIcon,
} from '@/core/components/icons/drawings'
import type { KeyIn } from '@/core/i18n/textKeys'
import { ROUTE_OFFERS_DASHBOARD, ROUTE_PIMCHILD_DASHBOARD } from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import {
  BottomNavs,
  BottomNavsLabels,
  PimChildBottomNavs,
  PimChildBottomNavsLabels,
} from '@/core/navigation/bottomNavs'
import type { TabLook } from '@/features/dashboard/tabs/components/TabBar'

export type TabName =
  (typeof BottomNavs)[keyof typeof BottomNavs] | (typeof PimChildBottomNavs)[keyof typeof PimChildBottomNavs]

type Tab = TabLook & {
  /** Its first page, unless that is the first one that a journey declares for the tab. */
  opensOn?: string
  /** The tab is left out if the bank withholds this. */
  needs?: string
  /** The tab isn't in the bar. Other pages open it. */
  isUnlisted?: boolean
}

const standardLabel = (member: KeyIn<'bottomNavsLabels'>) => `bottomNavsLabels.${member}` as const
const childLabel = (member: KeyIn<'pimChildBottomNavsLabels'>) => `pimChildBottomNavsLabels.${member}` as const

const more: Tab = {
  name: BottomNavs.More,
  label: standardLabel(BottomNavsLabels.More),
  icon: MoreIcon,
}

const classicHome: Tab = {
  name: BottomNavs.Main,
  label: standardLabel(BottomNavsLabels.Main),
  icon: HomeIcon,
}
const offersHome: Tab = {
  name: BottomNavs.Main,
  label: standardLabel(BottomNavsLabels.Main),
  icon: HomeIcon,
  opensOn: ROUTE_OFFERS_DASHBOARD,
}

const standardTabs: Tab[] = [
  {
    name: BottomNavs.Transfers,
    label: standardLabel(BottomNavsLabels.Transfers),
    icon: TransferIcon,
    needs: ActionKeys.MONEYTRANSFERS_VIEW,
    startsOver: true,
  },
  {
    name: BottomNavs.MoneyTransfers,
    label: standardLabel(BottomNavsLabels.MoneyTransfers),
    icon: SendIcon,
    needs: ActionKeys.GMONEY_TRANSFER_VIEW,
    startsOver: true,
  },
  {
    name: BottomNavs.ReferAndEarn,
    label: standardLabel(BottomNavsLabels.ReferAndEarn),
    icon: GiftIcon,
    needs: ActionKeys.SERVICES_REFERRAL_VIEW,
  },
  {
    name: BottomNavs.Vevo,
    label: standardLabel(BottomNavsLabels.Vevo),
    icon: WalletIcon,
    needs: ActionKeys.VEVO_SIGN_UP_VIEW,
  },
  {
    name: BottomNavs.Payments,
    label: standardLabel(BottomNavsLabels.Payments),
    icon: BillIcon,
    needs: ActionKeys.BILLPAYMENTS_VIEW,
  },
  more,
]

/** A child's home has the same route name as any other, so that links to the home open it. */
const pimChildHome: Tab = {
  ...classicHome,
  label: childLabel(PimChildBottomNavsLabels.Main),
  opensOn: ROUTE_PIMCHILD_DASHBOARD,
}
const pimChildTabs: Tab[] = [
  {
    name: PimChildBottomNavs.Goals,
    label: childLabel(PimChildBottomNavsLabels.Goals),
    icon: TargetIcon,
    needs: ActionKeys.PIMCHILD_GOALS_VIEW,
    startsOver: true,
  },
  {
    name: PimChildBottomNavs.Tasks,
    label: childLabel(PimChildBottomNavsLabels.Tasks),
    icon: TasksIcon,
    needs: ActionKeys.PIMCHILD_TASKS_VIEW,
    startsOver: true,
  },
  {
    name: PimChildBottomNavs.MyAccount,
    label: childLabel(PimChildBottomNavsLabels.MyAccount),
    icon: UserIcon,
    needs: ActionKeys.PIMCHILD_MYACCOUNT_VIEW,
  },
  { ...more, label: childLabel(PimChildBottomNavsLabels.More) },
  {
    name: BottomNavs.MoneyTransfers,
    label: standardLabel(BottomNavsLabels.MoneyTransfers),
    icon: SendIcon,
    needs: ActionKeys.PIMCHILD_SEND_MONEY_VIEW,
    isUnlisted: true,
  },
]

/** The tabs of a customer, the home first. In the digital brand, children and adults have their own homes. */
export function tabsFor(isOza: boolean, isWithheld: (key: string) => boolean): Tab[] {
  const isAllowed = ({ needs }: Tab) => !needs || !isWithheld(needs)
  if (isOza && !isWithheld(ActionKeys.PIMCHILD_DASHBOARD_VIEW)) return [pimChildHome, ...pimChildTabs.filter(isAllowed)]
  const home = isOza && !isWithheld(ActionKeys.OFFERSDASHBOARD_VIEW) ? offersHome : classicHome
  return [home, ...standardTabs.filter(isAllowed)]
}
