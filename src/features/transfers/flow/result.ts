import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import { translate } from '@/core/i18n/texts'
import { isLimitError, leavesOpen } from '@/core/network/errors'
import type { ApiFailure } from '@/core/state/requestState'
import { getApiErrorMessage, getApiErrorType } from '@/core/utils/errorTexts'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { getErrorScreenConfig, ErrorType as LimitType } from '../limitError/errorScreenConfig'
import { statusOf } from '../shared/transferRequest'
import { QrPaymentStatus, type TransferResult } from '../shared/vocabulary'
import { MT_STATUS, type TransferResultParams } from './types'

type Data = NonNullable<TransferResultParams['data']>

export const ErrorType = {
  ...LimitType,
  TECHNICAL: 'technical',
  FUNCTIONAL: 'FUNCTIONAL',
  GENERIC: 'GENERIC',
  KYC: 'kyc',
} as const

const UNKNOWN_ERROR = 'FE-UNKNOWN_ERROR'

/** The possible statuses of a quick remit. */
const quickRemitStatuses: Record<string, MT_STATUS | undefined> = {
  [QrPaymentStatus.REVIEW]: MT_STATUS.INPROGRESS,
  [QrPaymentStatus.HANDEDOFF]: MT_STATUS.INITIATED,
  [QrPaymentStatus.COMPLETED]: MT_STATUS.INITIATED,
}

/** Maps the bank's response to the result that the app shows. */
export function outcomeOf(type: string, details: TransferResult): Data {
  const reported = statusOf(details)
  if (reported === QrPaymentStatus.REJECTED)
    return { status: MT_STATUS.ERROR, details: { errorCode: 'FE-MT-QR-REJECTED' } }
  const usual = reported === QrPaymentStatus.REVIEW ? MT_STATUS.INPROGRESS : MT_STATUS.SUCCESS
  const status = type === TransferType.QUICK_REMIT ? quickRemitStatuses[details.status ?? ''] : usual
  return status ? { status, details } : { status: MT_STATUS.ERROR, details: { errorCode: UNKNOWN_ERROR } }
}

/** An order's `onError` that shows a refusal as a result. Limit errors have their own screen. */
export const refusalOf =
  (show: (data: Data) => void) =>
  (details: ApiFailure, { tell }: { tell: () => void }) =>
    isLimitError(details.errorCode ?? undefined) ? tell() : show({ status: MT_STATUS.ERROR, details, canCorrect: true })

/** The same for `onLost`, if the app has a text for the error code. */
export const openEndOf =
  (show: (data: Data) => void) =>
  (details: ApiFailure, { tell }: { tell: () => void }) => {
    const { technical, functional } = getApiErrorType(translate, details)
    if (leavesOpen(details.errorCode) && (technical || functional)) show({ status: MT_STATUS.ERROR, details })
    else tell()
  }

const feedbackIds: Record<string, string | undefined> = {
  [TransferType.WITHIN_VELMORA]: 'moneyTransferWithinVelmoraSuccess',
  [TransferType.LOCAL]: 'moneyTransferLocalSuccess',
  [TransferType.NON_AED_LOCAL]: 'moneyTransferLocalNonAedSuccess',
  [TransferType.INTERNATIONAL]: 'moneyTransferInternationalSuccess',
  [TransferType.QUICK_REMIT]: 'moneyTransferQuickRemitSuccess',
}
export const getFeedbackIdSuccess = (type: string) => feedbackIds[type]

/** For these codes the bank also returns what is left of the limit. */
const withDetails = ['QR-LM-2015', 'QR-LM-2016', 'QR-LM-2017']

/** The text and type of a failure. Undefined for a successful status. An unknown status is a failure. */
export function getTransferResultInfo(t: Translate, { status, details = {} }: Data = {}) {
  if (status === MT_STATUS.SUCCESS || status === MT_STATUS.INITIATED || status === MT_STATUS.INPROGRESS)
    return undefined
  const errorCode = (status === MT_STATUS.ERROR ? details.errorCode : UNKNOWN_ERROR) ?? ''
  const extra = withDetails.includes(errorCode) && details.errorDetails ? ` (${details.errorDetails})` : ''
  const { technical, functional, kyc } = getApiErrorType(t, { errorCode })
  const limit = getErrorScreenConfig(t, errorCode)
  const text = (key: KeyIn<'codes.apiCodes.moneytransfer'>) => t(`codes.apiCodes.moneytransfer.${key}`)

  if (technical) return { type: ErrorType.TECHNICAL, title: text('technical.title'), message: technical }
  if (functional) return { type: ErrorType.FUNCTIONAL, title: text('functional.title'), message: functional + extra }
  if (limit) return { ...limit, message: limit.message + extra }
  if (kyc) return { type: ErrorType.KYC, title: text('kyc.title'), message: kyc }
  return {
    type: ErrorType.GENERIC,
    // It is unknown whether this transfer was made.
    title: errorCode === UNKNOWN_ERROR ? t('app.lost.heading') : text('MT-title-generic'),
    message: getApiErrorMessage(t, { errorCode }, null, '.moneytransfer'),
  }
}
