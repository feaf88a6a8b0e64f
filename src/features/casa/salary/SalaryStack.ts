import { ROUTE_EMAIL_HR, ROUTE_TRANSFERS_YOUR_SALARY } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import EmailMyHrScreen from './EmailMyHrScreen'
import { salaryRoutes } from './routes'
import TransferSalaryLanding from './TransferSalaryLanding'

export default stack(salaryRoutes, {
  [ROUTE_TRANSFERS_YOUR_SALARY]: TransferSalaryLanding,
  [ROUTE_EMAIL_HR]: EmailMyHrScreen,
})
