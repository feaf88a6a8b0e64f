import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { loanOfferRoutes } from './routes'
import AffordabilityAssessment from './screens/AffordabilityAssessment'
import EMICalendar from './screens/EMICalendar'
import LoanCalculator from './screens/LoanCalculator'
import LoanDetailView from './screens/LoanDetailView'
import LoanSchedule from './screens/LoanSchedule'
import LoansKeyFactSheet from './screens/LoansKeyFactSheet'
import LoansTnc from './screens/LoansTnc'
import RCMSWaiting from './screens/RCMSWaiting'
import { withOffer } from './useOffer'

export default stack(loanOfferRoutes, {
  [names.ROUTE_LOANS_CONFIGURE_OFFER]: RCMSWaiting,
  [names.ROUTE_LOANS_LOAN_CALCULATOR]: withOffer(LoanCalculator),
  [names.ROUTE_LOANS_EMI_CALENDAR]: EMICalendar,
  [names.ROUTE_LOANS_LOAN_SCHEDULE]: LoanSchedule,
  [names.ROUTE_LOANS_LOAN_DETAIL]: withOffer(LoanDetailView),
  [names.ROUTE_LOANS_TNC]: LoansTnc,
  [names.ROUTE_LOANS_KEYFACTSHEET]: LoansKeyFactSheet,
  [names.ROUTE_LOANS_AFFORDABILITY_ASSESSMENT]: AffordabilityAssessment,
})
