import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'

export const salaryRoutes = journey('signedIn', () => import('./SalaryStack'), {
  [names.ROUTE_TRANSFERS_YOUR_SALARY]: screen({ entry: true, needs: ActionKeys.ACCOUNTS_APPLY }),
  [names.ROUTE_EMAIL_HR]: screen(),
})
