import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { salaryRoutes } from './routes'
import EmailMyHrScreen from './screens/EmailMyHrScreen'
import TransferSalaryLanding from './screens/TransferSalaryLanding'

export default stack(salaryRoutes, {
  [names.ROUTE_TRANSFERS_YOUR_SALARY]: TransferSalaryLanding,
  [names.ROUTE_EMAIL_HR]: EmailMyHrScreen,
})
