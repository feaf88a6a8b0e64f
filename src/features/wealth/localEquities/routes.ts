import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { Standing } from './types'

export const localEquitiesRoutes = journey('signedIn', () => import('./LocalEquitiesStack'), {
  [names.NAVIGATOR_LOCAL_EQUITIES]: names.NAVIGATOR_LOCAL_EQUITIES_LANDING,
  [names.ROUTE_LOCAL_EQUITIES_DESCRIPTION]: screen(),
  [names.ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD]: screen<{ restartedAt?: number }>(),
  [names.ROUTE_LOCAL_EQUITIES_REVIEW_DOCUMENT]: screen(),
  [names.NAVIGATOR_LOCAL_EQUITIES_LANDING]: screen({ entry: true, needs: ActionKeys.LOCAL_EQUITIES }),
  [names.ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN]: screen(),
  [names.ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN]: screen(),
  [names.ROUTE_LOCAL_EQUITIES_TRADE_ACCOUNT]: screen(),
  [names.ROUTE_LOCALEQUITIES_INSIDERTRADER_SCREEN]: screen(),
  [names.ROUTE_LOCALEQUITIES_INSIDERTRADER_DECLARATION]: screen(),
  [names.ROUTE_LOCALEQUITIES_VS_CPRA_SCREEN]: screen(),
  [names.ROUTE_LOCAL_EQUITIES_SELECT_ACCOUNT]: screen(),
  [names.ROUTE_LOCAL_EQUITIES_CAPTURE_SIGNATURE_SCREEN]: screen(),
  [names.ROUTE_LOCAL_EQUITIES_ELECTRONIC_SIGNATURE_SCREEN]: screen(),
  [names.ROUTE_LOCAL_EQUITIES_CUSTOMER_REVIEW_SCREEEN]: screen(),
  [names.ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN]: screen<{ standing?: Standing; isForIpo?: boolean }>(),
  [names.ROUTE_LOCAL_EQUITIES_DOCUMENTUPLOAD_FAILURE]: screen(),
  [names.ROUTE_LOCAL_EQUITIES_TERMS_AND_CONDITION]: screen(),
  [names.ROUTE_LOCAL_EQUITIES_START_TRADING]: screen(),
})
