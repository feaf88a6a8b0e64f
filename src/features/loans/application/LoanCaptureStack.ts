import {
  ROUTE_LOANS_ACCOUNT_DETAIL_CAPTURE,
  ROUTE_LOANS_EMIRATI_EMPLOYMENT_CAPTURE,
  ROUTE_LOANS_EMPLOYMENT_SITUATION,
  ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE,
  ROUTE_LOANS_INFO_DETAIL,
  ROUTE_LOANS_PERSONAL_DETAIL,
  ROUTE_LOANS_REFERENCE_DETAIL,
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

export default stack(loanCaptureRoutes, {
  [ROUTE_LOANS_INFO_DETAIL]: InfoDetail,
  [ROUTE_LOANS_PERSONAL_DETAIL]: PersonalDetail,
  [ROUTE_LOANS_EMIRATI_EMPLOYMENT_CAPTURE]: EmiratiEmploymentDetailCapture,
  [ROUTE_LOANS_EMPLOYMENT_SITUATION]: EmploymentSituation,
  [ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE]: ExpatEmploymentDetailCapture,
  [ROUTE_LOANS_ACCOUNT_DETAIL_CAPTURE]: AccountDetailCapture,
  [ROUTE_LOANS_REFERENCE_DETAIL]: ReferenceDetail,
})
