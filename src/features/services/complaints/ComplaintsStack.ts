import {
  ROUTE_COMPLAINT_ACCOUNT_CARD,
  ROUTE_COMPLAINT_ATM_SELECTOR,
  ROUTE_COMPLANT_DETAILS,
  ROUTE_DETAILS,
  ROUTE_ESCALATION_DETAILS,
  ROUTE_ESCALATION_SUCCESS,
  ROUTE_GUILDLINE_VIEW,
  ROUTE_SELECT_HELP_OPTION,
  ROUTE_TRACK_EXISTING_COMPLAINT,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../help/texts'
import { complaintRoutes } from './routes'
import CaseDetailsScreen from './screens/CaseDetailsScreen'
import CentralBankGuideScreen from './screens/CentralBankGuideScreen'
import ComplaintAccountCardScreen from './screens/ComplaintAccountCardScreen'
import ComplaintAtmScreen from './screens/ComplaintAtmScreen'
import ComplaintDetailsScreen from './screens/ComplaintDetailsScreen'
import EscalationDetailsScreen from './screens/EscalationDetailsScreen'
import EscalationSuccessScreen from './screens/EscalationSuccessScreen'
import SelectHelpOptionScreen from './screens/SelectHelpOptionScreen'
import TrackComplaintsScreen from './screens/TrackComplaintsScreen'

export default stack(complaintRoutes, {
  [ROUTE_SELECT_HELP_OPTION]: SelectHelpOptionScreen,
  [ROUTE_COMPLAINT_ACCOUNT_CARD]: ComplaintAccountCardScreen,
  [ROUTE_COMPLAINT_ATM_SELECTOR]: ComplaintAtmScreen,
  [ROUTE_COMPLANT_DETAILS]: ComplaintDetailsScreen,
  [ROUTE_TRACK_EXISTING_COMPLAINT]: TrackComplaintsScreen,
  [ROUTE_DETAILS]: CaseDetailsScreen,
  [ROUTE_ESCALATION_DETAILS]: EscalationDetailsScreen,
  [ROUTE_ESCALATION_SUCCESS]: EscalationSuccessScreen,
  [ROUTE_GUILDLINE_VIEW]: CentralBankGuideScreen,
})
