import {
  ROUTE_LOANS_AFFORDABILITY_ASSESSMENT,
  ROUTE_LOANS_CONFIGURE_OFFER,
  ROUTE_LOANS_EMI_CALENDAR,
  ROUTE_LOANS_KEYFACTSHEET,
  ROUTE_LOANS_LOAN_CALCULATOR,
  ROUTE_LOANS_LOAN_DETAIL,
  ROUTE_LOANS_LOAN_SCHEDULE,
  ROUTE_LOANS_TNC,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { loanOfferRoutes } from './routes'
import { LoanCalculator } from './screens/LoanCalculator'
import { LoanDetailView } from './screens/LoanDetailView'
import { RCMSWaiting } from './screens/RCMSWaiting'
import { AffordabilityAssessment, LoansKeyFactSheet, LoansTnc } from './screens/readingScreens'
import { EMICalendar, LoanSchedule } from './screens/scheduleScreens'
import { withOffer } from './useOffer'

export default stack(loanOfferRoutes, {
  [ROUTE_LOANS_CONFIGURE_OFFER]: RCMSWaiting,
  [ROUTE_LOANS_LOAN_CALCULATOR]: withOffer(LoanCalculator),
  [ROUTE_LOANS_EMI_CALENDAR]: EMICalendar,
  [ROUTE_LOANS_LOAN_SCHEDULE]: LoanSchedule,
  [ROUTE_LOANS_LOAN_DETAIL]: withOffer(LoanDetailView),
  [ROUTE_LOANS_TNC]: LoansTnc,
  [ROUTE_LOANS_KEYFACTSHEET]: LoansKeyFactSheet,
  [ROUTE_LOANS_AFFORDABILITY_ASSESSMENT]: AffordabilityAssessment,
})
