import {
  ROUTE_COMPANY_LIST,
  ROUTE_LOANS_ACCOUNT_DETAIL_CAPTURE,
  ROUTE_LOANS_BANK_LIST,
  ROUTE_LOANS_EMIRATI_EMPLOYMENT_CAPTURE,
  ROUTE_LOANS_EMPLOYMENT_SITUATION,
  ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE,
  ROUTE_LOANS_INFO_DETAIL,
  ROUTE_LOANS_PERSONAL_DETAIL,
  ROUTE_LOANS_REFERENCE_DETAIL,
  ROUTE_PROFESSION_LIST,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { loanCaptureRoutes } from './routes'
import { InfoDetail } from './screens/InfoDetail'
import { AccountDetailCapture, PersonalDetail, ReferenceDetail } from './screens/detailScreens'
import {
  EmiratiEmploymentDetailCapture,
  EmploymentSituation,
  ExpatEmploymentDetailCapture,
} from './screens/employmentScreens'
import { BankList, CompanyList, ProfessionList } from './screens/listScreens'

export default stack(loanCaptureRoutes, {
  [ROUTE_LOANS_INFO_DETAIL]: InfoDetail,
  [ROUTE_LOANS_PERSONAL_DETAIL]: PersonalDetail,
  [ROUTE_LOANS_EMIRATI_EMPLOYMENT_CAPTURE]: EmiratiEmploymentDetailCapture,
  [ROUTE_LOANS_EMPLOYMENT_SITUATION]: EmploymentSituation,
  [ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE]: ExpatEmploymentDetailCapture,
  [ROUTE_LOANS_ACCOUNT_DETAIL_CAPTURE]: AccountDetailCapture,
  [ROUTE_LOANS_REFERENCE_DETAIL]: ReferenceDetail,
  [ROUTE_COMPANY_LIST]: CompanyList,
  [ROUTE_PROFESSION_LIST]: ProfessionList,
  [ROUTE_LOANS_BANK_LIST]: BankList,
})
