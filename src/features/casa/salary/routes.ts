import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const salaryRoutes = journey('signedIn', () => import('./SalaryStack'), {
  [names.ROUTE_TRANSFERS_YOUR_SALARY]: screen({ entry: true }),
  [names.ROUTE_EMAIL_HR]: screen(),
})
