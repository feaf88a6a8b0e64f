import type { LocalFile } from '@/core/files/fileTypes'
import type { TextKey } from '@/core/i18n/textKeys'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { Application, Branch } from './state'

type PassportImg = { frontImg?: LocalFile; backImg?: LocalFile }

/**
 * An account with the partner bank in India. The customer applies with a form (phase 1) or in a video call (phase 2).
 */
export const nriRoutes = journey('signedIn', () => import('./NriStack'), {
  [names.NRI_STACK]: names.ROUTE_NRI_LANDING_SCREEN,
  [names.ROUTE_NRI_LANDING_SCREEN]: screen({ entry: true, needs: ActionKeys.OFFERSDASHBOARD_VIEW }),
  [names.ROUTE_NRI_DUPLICATION_SCREEN]: screen(),
  [names.ROUTE_NRI_ACCOUNT_EXISTS_SCREEN]: screen(),
  [names.ROUTE_NRI_DETAILS_FORM_SCREEN]: screen(),
  [names.ROUTE_NRI_REVIEW_SCREEN]: screen<{ application: Application; branch: Branch }>(),
  [names.ROUTE_NRI_CONFIRMATION_SCREEN]: screen<{ reference?: string }>(),
  [names.ROUTE_NRI_BANK_BENEFIT_SCREEN]: screen(),
  [names.ROUTE_NRI_BANK_PREREQUSITE_SCREEN]: screen(),
  [names.ROUTE_NRI_BANK_PASSPORT_SCREEN]: screen(),
  [names.ROUTE_NRI_BANK_SELFIE_SCREEN]: screen<{
    passportImg: PassportImg
    landingScreenTexts?: { headerText?: TextKey; infoText?: TextKey }
  }>(),
  [names.ROUTE_NRI_BANK_PREKYC_SCREEN]: screen<{
    passportImg?: PassportImg
    selfieImg?: LocalFile
    isResume?: boolean
  }>(),
  [names.ROUTE_NRI_DARIRUZ_VKYC_WEBVIEW]: screen<{ redirect_url?: string }>(),
  [names.ROUTE_NRI_BANK_ACCOUNT_STATUS_SCREEN]: screen<{ statusAccount?: 'SUCCESS' | 'ERROR' | 'EXIT' }>(),
})
