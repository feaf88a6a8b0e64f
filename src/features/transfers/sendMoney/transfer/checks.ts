import type { Translate } from '@/core/i18n/textKeys'
import { unlessActive } from '@/core/journey/sources'
import '@/core/journey/texts'
import { getCountryName } from '@/core/utils/countries'
import { getApiErrorType } from '@/core/utils/errorTexts'
import { coolingText } from '@/features/beneficiaries/shared/cooling'
import { QRCountry } from '@/features/beneficiaries/shared/vocabulary'
import { getErrorScreenConfig } from '../../limitError/errorScreenConfig'
import { InvestmentCurrency, XAG_LIMIT } from '../../shared/vocabulary'
import { hasDays } from '../hasDays'
import { ELIGIBLE, isVelmora, NPR_LIMIT, QRCurrency, RoutingCodeNames } from '../moneyTransferConstants'
import { checkSufficientBalance } from './costs'
import type { Transfer } from './transfer'

/** The sections of texts to search for an error code, in this order. */
const SECTIONS = ['apiCodesFunctional', 'apiCodes.moneytransfer.functional', 'apiCodes']

const isErrorCodeFound = (t: Translate, section: string, code: string) =>
  !/^(codes\.|$)/.test(t(`codes.${section}.${code}`, { defaultValue: '' }))

/** The app's text for an error code, if there is one. */
export function getErrorCode(t: Translate, errorCode?: string | null) {
  if (!errorCode) return undefined
  const limit = getErrorScreenConfig(t, errorCode)
  if (limit) return `${limit.title}. ${limit.message}`
  const section = SECTIONS.find((one) => isErrorCodeFound(t, one, errorCode))
  if (section) return t(`codes.${section}.${errorCode}`, { defaultValue: '' })
  const { technical, kyc } = getApiErrorType(t, { errorCode })
  return technical || kyc || undefined
}

const NOT_PAYABLE_YET = 'TN-1103'

/** The bank's reason for refusing the transfer with the current service type. */
export function eligibilityError({ verdict, beneficiary, isNow }: Transfer, t: Translate) {
  if (verdict?.status !== ELIGIBLE.NO) return undefined
  const wait = beneficiary && verdict.errorCode === NOT_PAYABLE_YET ? coolingText(beneficiary, t) : undefined
  const cooling = wait && !isNow ? `${wait} ${t('sendMoney.scheduleThen')}` : wait
  return (
    cooling ?? getErrorCode(t, verdict.errorCode) ?? verdict.errorMessage ?? t('codes.apiCodes.moneytransfer.default')
  )
}

function amountError({ amount, beneficiary, currency, isMetal, isQrPayment }: Transfer, t: Translate) {
  const value = Number(amount)
  if (!value) return t('sendMoney.enterTransferAmount')
  if (isQrPayment && currency === QRCurrency.NP && value < NPR_LIMIT)
    return t('sendMoney.minAmountLimit', { country: getCountryName(QRCountry.NP), code: currency, amount: NPR_LIMIT })
  // The last fils must be able to leave an account, otherwise it couldn't be closed.
  if (isVelmora(beneficiary) && !isMetal) return undefined
  const least = currency === InvestmentCurrency.XAG ? XAG_LIMIT : 1
  return value < least ? t('sendMoney.minAmountLimitXauXag', { code: currency, amount: least }) : undefined
}

function balanceError(transfer: Transfer, t: Translate) {
  if (checkSufficientBalance(transfer)) return undefined
  if (isVelmora(transfer.beneficiary)) return t('sendMoney.inSufficientBalance')
  return t(transfer.isCard ? 'sendMoney.serviceChargesErrorForCard' : 'sendMoney.serviceChargesError')
}

const checkFxDealNumber = ({ fxDeal }: Transfer) => !fxDeal || Boolean(fxDeal.dealNumber)

/** The text of the first problem that keeps the customer from continuing to the review. */
export function problemOf(transfer: Transfer, t: Translate) {
  const { source, beneficiary, needsSourceOfFund, selectedSourceOfFund } = transfer
  if (!source || unlessActive(source)) return t('sendMoney.selectSourceError')
  if (!beneficiary) return t('sendMoney.selectBeneficiaryError')
  return (
    amountError(transfer, t) ??
    eligibilityError(transfer, t) ??
    balanceError(transfer, t) ??
    (checkFxDealNumber(transfer) ? undefined : t('sendMoney.FXError')) ??
    (needsSourceOfFund && !selectedSourceOfFund ? t('sendMoney.selectSourceOfFundError') : undefined) ??
    // The first day may be today by now.
    (transfer.isNow || hasDays(transfer.paymentSchedule) ? undefined : t('journey.day.choose'))
  )
}

export const lacksSwiftCode = ({ isQrPayment, missingFields, missingFieldValues }: Transfer) =>
  !isQrPayment && RoutingCodeNames.SWIFTCODE in missingFields && !missingFieldValues?.[RoutingCodeNames.SWIFTCODE]

/** Payments to other banks need a purpose, if the bank returns any. */
export const lacksPurpose = ({ purpose, quotes, beneficiary }: Transfer) =>
  !purpose && Boolean(quotes.purposeOfPayments?.length) && !isVelmora(beneficiary)
