import { ROUTE_EMAIL_HR, ROUTE_TRANSFERS_YOUR_SALARY } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const salaryRoutes = journey('signedIn', () => import('./SalaryStack'), {
  [ROUTE_TRANSFERS_YOUR_SALARY]: screen({ entry: true }),
  [ROUTE_EMAIL_HR]: screen(),
})
