/** The route names of the tabs. */
export const BottomNavs = {
  Main: 'Dashboard',
  Transfers: 'moneytransfer',
  MoneyTransfers: 'newmoneytransfer',
  ReferAndEarn: 'referAndEarn',
  Vevo: 'vevo',
  Payments: 'payments',
  Products: 'Products',
  More: 'more',
  Help: 'help',
} as const

/** The text keys of the tabs, without their prefix `bottomNavsLabels.`. */
export const BottomNavsLabels = {
  Main: 'Main',
  Transfers: 'Transfers',
  MoneyTransfers: 'MoneyTransfers',
  ReferAndEarn: 'ReferAndEarn',
  Vevo: 'Vevo',
  Payments: 'Payments',
  Products: 'Products',
  More: 'More',
  Help: 'Help',
} as const

/** The tabs of a child's app (digital brand). */
export const PimChildBottomNavs = {
  Main: 'childdashboard',
  Tasks: 'tasks',
  Goals: 'goals',
  MyAccount: 'myaccount',
  More: 'more',
} as const

/** Their text keys, without the prefix `pimChildBottomNavsLabels.`. */
export const PimChildBottomNavsLabels = {
  Main: 'Main',
  Tasks: 'Tasks',
  Goals: 'Goals',
  MyAccount: 'MyAccount',
  More: 'More',
} as const
