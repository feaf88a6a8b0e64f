import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { WealthInfoType } from '@/features/applicant/wealth/wealth'
import type { CountryChoice, ListChoice } from '../shared/routes'
import type { EmploymentStatus } from './constants'
import type { KycReading } from './profile'
import type { DocumentKey, KycReceipt } from './state'

type Upload = { kind: DocumentKey }
/** `photos` are the addresses of the photos that were read. */
export type Review = Upload & { ocrData: KycReading; photos: string; editedOCRData?: KycReading }
type Edit = Upload & { ocrData: KycReading }

/** The update of a customer's KYC data. `steps.ts` defines the order of its steps. */
export const kycRoutes = journey('signedIn', () => import('./KycStack'), {
  [names.NAVIGATOR_KYC]: names.ROUTE_KYC_PROFILE,
  [names.ROUTE_KYC_WEB_VIEW]: names.ROUTE_KYC_PROFILE,
  [names.ROUTE_KYC_PROFILE]: screen({ entry: true, needs: null }),
  [names.ROUTE_KYC_SALARIED]: screen(),
  [names.ROUTE_KYC_SELF_EMPLOYED]: screen(),
  [names.ROUTE_KYC_NO_EMPLOYMENT]: screen(),
  [names.ROUTE_KYC_UNKNOWN_EMPLOYMENT]: screen(),
  [names.ROUTE_KYC_EDIT_EMPLOYMENT]: screen(),
  [names.ROUTE_KYC_INPUT_COMPANY]: screen<{ status: EmploymentStatus; label: string }>(),
  [names.ROUTE_KYC_EMPLOYMENT_SALARY]: screen(),
  [names.ROUTE_KYC_SELF_EMPLOYED_INCOME]: screen(),
  [names.ROUTE_KYC_NO_EMPLOYMENT_INCOME]: screen(),
  [names.ROUTE_HIGH_RISK_BUSINESS]: screen(),
  [names.ROUTE_SOW_SOURCE_OF_WEALTH]: screen(),
  [names.ROUTE_SOW_DECLARE_NET_INFO]: screen<{ kind: WealthInfoType }>(),
  [names.ROUTE_SOW_COMBINED_BREAKUP]: screen(),
  [names.ROUTE_SOW_RS_PROPERTY_LIST]: names.ROUTE_SOW_COMBINED_BREAKUP,
  [names.ROUTE_SOW_RS_INFO_FORM]: screen(),
  [names.ROUTE_SOW_ASSEST_DETAILS]: screen(),
  [names.ROUTE_SOW_NET_WEALTH_LIST]: screen(),
  [names.ROUTE_SOW_NET_WEALTH_FORM]: screen(),
  [names.ROUTE_SOW_NET_WEALTH_UPLOAD_DOCUMENT]: screen(),
  [names.ROUTE_SOW_SELECTION_TYPE]: screen<ListChoice>(),
  [names.ROUTE_SOW_SELECT_COUNTRY]: screen<CountryChoice>(),
  [names.ROUTE_KYC_CRS]: screen(),
  [names.ROUTE_RESIDENCY_STATUS]: screen(),
  [names.ROUTE_KYC_EID_UPLOAD]: screen<Upload>(),
  [names.ROUTE_KYC_VISA_UPLOAD]: screen<Upload>(),
  [names.ROUTE_KYC_PASSPORT_UPLOAD]: screen<Upload>(),
  [names.ROUTE_KYC_SPONSOR_EID_UPLOAD]: screen<Upload>(),
  [names.ROUTE_KYC_SPONSOR_UPLOAD]: screen<Upload>(),
  [names.ROUTE_KYC_EID_OCR_REVIEW]: screen<Review>(),
  [names.ROUTE_KYC_VISA_OCR_REVIEW]: screen<Review>(),
  [names.ROUTE_KYC_PASSPORT_OCR_REVIEW]: screen<Review>(),
  [names.ROUTE_KYC_SPONSOR_EID_OCR_REVIEW]: screen<Review>(),
  [names.ROUTE_KYC_SPONSOR_VISA_OCR_REVIEW]: screen<Review>(),
  [names.ROUTE_KYC_EDIT_EIDA]: screen<Edit>(),
  [names.ROUTE_KYC_EDIT_VISA]: screen<Edit>(),
  [names.ROUTE_KYC_EDIT_PASSPORT]: screen<Edit>(),
  [names.ROUTE_KYC_EDIT_SPONSOR_EID]: screen<Edit>(),
  [names.ROUTE_KYC_EDIT_SPONSOR_VISA]: screen<Edit>(),
  [names.ROUTE_KYC_SPONSOR_EMPLOYMENT]: screen(),
  [names.ROUTE_SPONSOR_HIGH_RISK_BUSINESS]: screen(),
  [names.ROUTE_KYC_ADDRESS_PAGE]: screen(),
  [names.ROUTE_KYC_SUMMARY_PAGE]: screen(),
  [names.ROUTE_KYC_SUCCESS]: screen<KycReceipt>(),
})
