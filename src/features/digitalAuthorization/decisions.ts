import { translate } from '@/core/i18n/texts'
import { bankNow, getDateDiffInHours } from '@/core/utils/dates'
import { isRecord } from '@/core/utils/records'
import { type AuthorizationRequest, RequestStatus } from './state'

export const RequestAction = { APPROVE: 'APPROVE', REJECT: 'REJECT' } as const
export type Decision = keyof typeof RequestAction

export const formType = { SUBSCRIPTION_FORM: 'Subscription form' } as const

/** Both on the bank's scale from 1 (lowest risk) to 5. */
export type Suitability = { customerRisk: number; productRisk: number }

/** Parses the JSON that the bank sends with a document. Empty if it is invalid. */
export function readMetadata(metadata?: string): { displayName?: string; suitability?: Suitability } {
  try {
    const read: unknown = JSON.parse(metadata ?? '')
    if (!isRecord(read)) return {}
    const { suitability, ...document } = read as { displayName?: string; suitability?: Partial<Suitability> }
    const { customerRisk, productRisk } = suitability ?? {}
    // One value is useless without the other.
    return customerRisk && productRisk ? { ...document, suitability: { customerRisk, productRisk } } : document
  } catch {
    return {}
  }
}

const FRESH_HOURS = 24
const decisionColours: Record<string, string | undefined> = {
  [RequestStatus.APPROVED]: 'semantic.success',
  [RequestStatus.REJECTED]: 'semantic.error',
}

/** Returns a path of the theme. */
export const getLabelColor = (status = '') =>
  decisionColours[status] ?? (status === RequestStatus.PENDING ? 'neutral.BlueishGray' : 'semantic.warning')

/** The border has the decision's colour for `FRESH_HOURS`. */
export const getBorderColor = ({ status = '', updatedAt }: AuthorizationRequest) =>
  (getDateDiffInHours(bankNow(), updatedAt) <= FRESH_HOURS && decisionColours[status]) || 'neutral.300'

export const requestName = ({ requestType = '' }: AuthorizationRequest) =>
  translate(`digitalAuthorization.types.${requestType}`, { defaultValue: requestType })
