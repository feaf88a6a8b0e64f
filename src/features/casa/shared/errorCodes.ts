/*
 * Turns a failure code into the texts and options of the casa error screen. A code is looked up in
 * a table of groups, whose first two entries are text keys for the header and the sub header.
 * errorDataOf builds the basic data from them, and refusalDataOf adds whether anything was done
 * and whether another try makes sense. showCasaError is the entry point for failed requests: it
 * either opens the error screen with that data or leaves the message to the caller's tell.
 */
import type { KeyIn } from '@/core/i18n/textKeys'
import { textsIn, translate } from '@/core/i18n/texts'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_CASA_ERROR_SCREEN } from '@/core/navigation/routeNames'
import { ERROR_TYPES, isLimitError } from '@/core/network/errors'
import type { ApiFailure } from '@/core/state/requestState'
import { JourniesErrorsCodes } from './casaConstants'
import type { ErrorData } from './routes'

/**
 * Groups list names from the constants, not the raw codes, so a mistyped name fails to compile.
 */
type Name = keyof typeof JourniesErrorsCodes

const header = textsIn('codes.casa.common.casaPossibleErrorCodes.headerErrorCodes')
const subHeader = textsIn('codes.casa.common.casaPossibleErrorCodes.subHeaderErrorCodes')
type Header = KeyIn<'codes.casa.common.casaPossibleErrorCodes.headerErrorCodes'>
type SubHeader = KeyIn<'codes.casa.common.casaPossibleErrorCodes.subHeaderErrorCodes'>

/**
 * Each row holds a header key, a sub header key, then the names of the codes that share them. In
 * the noSufficentBalance row the first mention is a text key and the second a code name. For the
 * code of userIsStaff the result is unableToContinue with userIsStaffMessage.
 */
const groups: [Header, SubHeader, ...codes: Name[]][] = [
  [
    'unableToContinue',
    'inviteToBranch',
    'transactionRestricted',
    'blackListedCustomer',
    'E_CASA_VM_ACCOUNT_ALREADY_EXIST',
    'E_CASA_VM_CURRENCY_NOT_ALLOWED',
    'E_SYSTEM_ERROR',
    'wispSaverClosureFailed',
    'wispSaverClosureFundTransferFailed',
  ],
  ['unableToContinue', 'noSufficentBalance', 'noSufficentBalance'],
  ['unableToContinue', 'userIsStaffMessage', 'userIsStaff'],
  ['unableToContinue', 'vmEncashBranchError', 'branchVMEncash'],
  [
    'unableToOpenYourAccount',
    'noActiveAedAccount',
    'noActiveAccount',
    'vmCAccountIsNotActive',
    'vtcMoneyIsNotActive',
    'noAEDAccounts',
    'noCurrentOrSavingAccount',
    'statmementInvalid',
  ],
  ['unableToOpenYourAccount', 'notActiveAccount', 'freezeMode'],
  ['somethingWentWrong', 'dealCodeExpired', 'expiredDealCode', 'usedDealCode'],
  ['somethingWentWrong', 'dealCodeInvalid', 'invalidDealCode'],
  ['somethingWentWrong', 'invalidInterestRate', 'interestRateInputIsInvalid', 'interestRateInputIsMismatch'],
  ['somethingWentWrong', 'vtcMaxLimit', 'maxLimitOfVmCertificates'],
  ['somethingWentWrong', 'vtcMaxLimitOtp', 'maxLimitOfOtpExceeded'],
  ['yourAccountCouldNotCreated', 'inviteToBranch', 'usdNotAllowed'],
  ['customeKycInvalid', 'customeKycInvalid', 'customerKycInvalid'],
  ['accountClosure1', 'accountClosure1', 'accountClosureCashExpiredNotFound'],
  ['accountClosure2', 'accountClosure2', 'accountClosureInternalError'],
]

/** Used for the bank's own errors and for unknown codes. */
const general = ['somethingWentWrong', 'unableToProcced'] as const
/**
 * The first matching row wins, so a code listed twice would use the upper one. The fallback must
 * stay the same general object, because refusalDataOf compares with it by identity to allow
 * another try.
 */
const groupOf = (code: string) =>
  groups.find(([, , ...names]) => names.some((name) => JourniesErrorsCodes[name] === code)) ?? general

/** Refusals that another account or number may solve. */
const resolvable: string[] = [
  JourniesErrorsCodes.noSufficentBalance,
  JourniesErrorsCodes.vmCAccountIsNotActive,
  JourniesErrorsCodes.vtcMoneyIsNotActive,
  JourniesErrorsCodes.maxLimitOfVmCertificates,
]

export const headerErrorCodes = (code: string) => header(groupOf(code)[0])
export const subHeaderErrorCodes = (code: string) => subHeader(groupOf(code)[1])

export const errorDataOf = (code: string): ErrorData => ({
  errorMessage: headerErrorCodes(code),
  errorDetails: subHeaderErrorCodes(code),
  updateKyc: code === JourniesErrorsCodes.customerKycInvalid,
  isInterestRateError: code.startsWith('E_CASA_FD_'),
})

/** The same for a refused order. */
export const refusalDataOf = (code: string): ErrorData => ({
  ...errorDataOf(code),
  // The goal's balance may have been moved out before the closure failed.
  moreErrorDetails:
    code === JourniesErrorsCodes.wispSaverClosureFailed
      ? undefined
      : translate('codes.casa.common.casaPossibleErrorCodes.nothingDone'),
  canTryAgain: groupOf(code) === general || resolvable.includes(code),
})

/** The `onError` of these journeys. Refusals with a code open an error screen, other failures show the app's message. */
export function showCasaError({ errorCode, errorId, errorType }: ApiFailure, { tell }: { tell: () => void }) {
  // An empty errorCode also falls through to errorId, because of || instead of ??.
  const code = errorCode || errorId
  // A failure without a type counts as a refusal. Limit errors go to tell even when they carry a
  // code.
  const isRefusal = !errorType || errorType === ERROR_TYPES.API_ERROR
  if (code && isRefusal && !isLimitError(code)) navigate(ROUTE_CASA_ERROR_SCREEN, { errorData: refusalDataOf(code) })
  else tell()
}
