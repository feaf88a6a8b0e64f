import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { loanCaptureRoutes } from './routes'
import AccountDetailCapture from './screens/AccountDetailCapture'
import BankList from './screens/BankList'
import CompanyList from './screens/CompanyList'
import EmiratiEmploymentDetailCapture from './screens/EmiratiEmploymentDetailCapture'
import EmploymentSituation from './screens/EmploymentSituation'
import ExpatEmploymentDetailCapture from './screens/ExpatEmploymentDetailCapture'
import InfoDetail from './screens/InfoDetail'
import PersonalDetail from './screens/PersonalDetail'
import ProfessionList from './screens/ProfessionList'
import ReferenceDetail from './screens/ReferenceDetail'

export default stack(loanCaptureRoutes, {
  [names.ROUTE_LOANS_INFO_DETAIL]: InfoDetail,
  [names.ROUTE_LOANS_PERSONAL_DETAIL]: PersonalDetail,
  [names.ROUTE_LOANS_EMIRATI_EMPLOYMENT_CAPTURE]: EmiratiEmploymentDetailCapture,
  [names.ROUTE_LOANS_EMPLOYMENT_SITUATION]: EmploymentSituation,
  [names.ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE]: ExpatEmploymentDetailCapture,
  [names.ROUTE_LOANS_ACCOUNT_DETAIL_CAPTURE]: AccountDetailCapture,
  [names.ROUTE_LOANS_REFERENCE_DETAIL]: ReferenceDetail,
  [names.ROUTE_COMPANY_LIST]: CompanyList,
  [names.ROUTE_PROFESSION_LIST]: ProfessionList,
  [names.ROUTE_LOANS_BANK_LIST]: BankList,
})
