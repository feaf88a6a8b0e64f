import {
  ROUTE_LOANS_CREATE_USERNAME,
  ROUTE_LOANS_FATCA_INFO,
  ROUTE_LOANS_MOBILE_CAPTURE,
  ROUTE_LOANS_NTB_DOC_UPLOAD,
} from '@/core/navigation/routeNames'
import type { FreeRoute } from '@/core/navigation/screenProps'
import { DOCUMENT_TYPE, LOANS_OFFER_STATUS, SALARY_ACCOUNT_STATUS } from '../shared/loansEnums'
import type { LoanKey } from '../shared/useLoanTranslation'
import type { LandingStatus } from './state'

export const hasDocuments = (status?: string) => status === 'COMPLETED'

/** The label and target of the landing page's main button. Without a route, the button closes the page. */
export function primaryActionOf({ loanOffer, casaAccount, documentsStatus }: LandingStatus): {
  title: LoanKey
  route?: FreeRoute
} {
  const { PENDING, ERROR, COMPLETED } = LOANS_OFFER_STATUS
  if (loanOffer.status === PENDING || loanOffer.status === ERROR)
    return { title: 'ntbLanding.loanOffer.pending.btnText', route: ROUTE_LOANS_MOBILE_CAPTURE }
  if (loanOffer.status === COMPLETED) {
    const account = casaAccount?.status ?? SALARY_ACCOUNT_STATUS.COMPLETED
    if (account === SALARY_ACCOUNT_STATUS.PENDING)
      return { title: 'ntbLanding.salaryTransferAccount.openAccount', route: ROUTE_LOANS_FATCA_INFO }
    if (documentsStatus && account === SALARY_ACCOUNT_STATUS.COMPLETED)
      return hasDocuments(documentsStatus)
        ? { title: 'actions.createCredentials', route: ROUTE_LOANS_CREATE_USERNAME }
        : { title: 'ntbLanding.uploadDocuments.btnText', route: ROUTE_LOANS_NTB_DOC_UPLOAD }
  }
  return { title: 'actions.close' }
}

/** How the landing page shows the offer. A status that isn't listed here means that the offer can be resumed. */
export function offerVariantOf(status: string) {
  const { PENDING, ERROR, REVISED, COMPLETED } = LOANS_OFFER_STATUS
  if (status === PENDING || status === ERROR) return 'pending'
  if (status === COMPLETED) return 'completed'
  return status === REVISED ? 'revised' : 'resume'
}

export const optionalDocuments: string[] = Object.values(DOCUMENT_TYPE)

const dataLayerNames: Record<string, string> = {
  PASSPORT: 'passport',
  STL: 'stl',
  SECURITY_CHEQUE: 'securityCheque',
  VISA: 'visa',
  HEALTH_FORM_1: 'healthForm1',
  HEALTH_FORM_2: 'healthForm2',
  PROBATION: 'probation',
  PDC_CHEQUE_1: 'pdcCheque1',
  PDC_CHEQUE_2: 'pdcCheque2',
  ...Object.fromEntries([1, 2, 3, 4, 5].map((page) => [`CREDT_BUREAU_REPORT_${page}`, `creditBureauReport${page}`])),
}
export const getDataLayerNameforDocuments = (documentType: string) => dataLayerNames[documentType]

const UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB']

export function formatBytes(bytes: number, decimals = 2) {
  if (!bytes) return '0 Bytes'
  const unit = Math.floor(Math.log(bytes) / Math.log(1024))
  return `${Number((bytes / 1024 ** unit).toFixed(Math.max(0, decimals)))} ${UNITS[unit]}`
}
