import type { KeyIn } from '@/core/i18n/textKeys'
import {
  ROUTE_KYC_EDIT_EIDA,
  ROUTE_KYC_EDIT_PASSPORT,
  ROUTE_KYC_EDIT_SPONSOR_EID,
  ROUTE_KYC_EDIT_SPONSOR_VISA,
  ROUTE_KYC_EDIT_VISA,
  ROUTE_KYC_EID_OCR_REVIEW,
  ROUTE_KYC_PASSPORT_OCR_REVIEW,
  ROUTE_KYC_SPONSOR_EID_OCR_REVIEW,
  ROUTE_KYC_SPONSOR_VISA_OCR_REVIEW,
  ROUTE_KYC_VISA_OCR_REVIEW,
} from '@/core/navigation/routeNames'
import type { KycReading } from './profile'
import type { DocumentKey } from './state'

export type Field = Exclude<keyof KycReading, 'nationality'>

/** Without the nationality, a citizen would be asked for a residence visa. */
export const requiredFields: readonly Field[] = ['name_front', 'identity_number', 'expiry_date', 'nationalityCode']

const common = ['name_front', 'identity_number', 'issue_date', 'expiry_date'] as const
const personal = ['nationalityCode', 'gender', 'birth_date'] as const
const residence = ['sponsor', 'profession', 'place_of_issue'] as const

const card = { uploadType: 'EIDA', numberLabel: 'idNumber', fields: [...common, ...personal, ...residence] } as const
const visa = { uploadType: 'VISA', numberLabel: 'visaNumber', fields: [...common, ...residence] } as const
const passport = { uploadType: 'PASSPORT', numberLabel: 'passportNumber', fields: [...common, ...personal] } as const

/** The documents of the update: their fields, their screens, and the answer in which each is stored. */
export const documentKinds = {
  EIDA: { ...card, answer: 'eidDetails', review: ROUTE_KYC_EID_OCR_REVIEW, edit: ROUTE_KYC_EDIT_EIDA },
  VISA: { ...visa, answer: 'visaDetails', review: ROUTE_KYC_VISA_OCR_REVIEW, edit: ROUTE_KYC_EDIT_VISA },
  PASSPORT: {
    ...passport,
    answer: 'passportDetails',
    review: ROUTE_KYC_PASSPORT_OCR_REVIEW,
    edit: ROUTE_KYC_EDIT_PASSPORT,
  },
  SPONSOREID: {
    ...card,
    answer: 'sponsorEid',
    review: ROUTE_KYC_SPONSOR_EID_OCR_REVIEW,
    edit: ROUTE_KYC_EDIT_SPONSOR_EID,
  },
  SPONSORVISA: {
    ...visa,
    answer: 'sponsorVisa',
    review: ROUTE_KYC_SPONSOR_VISA_OCR_REVIEW,
    edit: ROUTE_KYC_EDIT_SPONSOR_VISA,
  },
} as const

type LabelKey = KeyIn<'codes.oza.efrOnboarding.documents.preview.title'>

const labels = {
  name_front: 'name',
  issue_date: 'issueDate',
  expiry_date: 'expiryDate',
  nationalityCode: 'nationality',
  gender: 'gender',
  birth_date: 'dob',
  sponsor: 'sponsor',
  profession: 'profession',
  place_of_issue: 'placeOfIssue',
} as const satisfies Record<string, LabelKey>

/** The label key of a field. */
export const labelOf = (kind: DocumentKey, field: Field): LabelKey =>
  field === 'identity_number' ? documentKinds[kind].numberLabel : labels[field]

export const isDay = (field: Field) => field.endsWith('_date')
