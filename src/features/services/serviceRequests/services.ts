import { textsIn } from '@/core/i18n/texts'
import type { ApiFailure } from '@/core/state/requestState'
import { type CaseType, subCasesOf } from '../complaints/state'
import { caseName } from '../help/caseName'
import { LETTERS_SUBTYPE, SERVICE_REQUEST, type ServiceOption } from './state'

const getServicesTranslation = textsIn('global.contactForm.services')

export const isLetter = ({ subCaseTypeCode }: ServiceOption) => subCaseTypeCode in LETTERS_SUBTYPE

/** Whether the app has a page for this service. */
const canBeRequested = (code: string) => code in LETTERS_SUBTYPE || code in SERVICE_REQUEST

/** The bank's services in its order, without those that the app has no page for. */
export const mapServiceCodes = (types: readonly CaseType[]): ServiceOption[] =>
  types
    .map((type) => ({
      caseTypeCode: type.caseTypeCode,
      subCaseTypeCode: '',
      description: caseName(type.caseTypeCode, type.description),
      crmSubCaseTypes: subCasesOf(type)
        .filter(({ subCaseTypeCode }) => canBeRequested(subCaseTypeCode))
        .map((one) => ({ ...one, description: caseName(one.subCaseTypeCode, one.description) })),
    }))
    .filter(({ crmSubCaseTypes }) => crmSubCaseTypes.length > 0)

/** In dirhams, excluding VAT. */
export const letterCharge = (caseSubType: string) => (caseSubType === LETTERS_SUBTYPE.LIABILITY_LETTER_HOME ? 85 : 60)

const explainedErrors = ['NO_ELIGIBLE_PRODUCTS', 'REQUEST_IN_PROGRESS']

/** The error page for a refusal with a text of its own. */
export function serviceErrorOf({ errorCode }: ApiFailure, service: ServiceOption) {
  if (!errorCode || !explainedErrors.includes(errorCode)) return undefined
  return {
    errorVariant: errorCode === 'NO_ELIGIBLE_PRODUCTS' ? ('EMPTY_PRODUCTS' as const) : ('ERROR' as const),
    title: service.description,
    errorTitle: getServicesTranslation(`errors.${errorCode}.title`),
    description: getServicesTranslation(`errors.${errorCode}.text`),
  }
}
