import './texts'
import * as names from '@/core/navigation/routeNames'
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
  [names.ROUTE_SELECT_HELP_OPTION]: SelectHelpOptionScreen,
  [names.ROUTE_COMPLAINT_ACCOUNT_CARD]: ComplaintAccountCardScreen,
  [names.ROUTE_COMPLAINT_ATM_SELECTOR]: ComplaintAtmScreen,
  [names.ROUTE_COMPLANT_DETAILS]: ComplaintDetailsScreen,
  [names.ROUTE_TRACK_EXISTING_COMPLAINT]: TrackComplaintsScreen,
  [names.ROUTE_DETAILS]: CaseDetailsScreen,
  [names.ROUTE_ESCALATION_DETAILS]: EscalationDetailsScreen,
  [names.ROUTE_ESCALATION_SUCCESS]: EscalationSuccessScreen,
  [names.ROUTE_GUILDLINE_VIEW]: CentralBankGuideScreen,
})
