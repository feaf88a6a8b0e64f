import { translate } from '@/core/i18n/texts'
import type { KeyIn } from '@/core/i18n/textKeys'
import { formatNumber } from '@/core/utils/amounts'
import { INVESTMENT_AMOUNT_TYPE } from './ipoConstants'
import type { IpoSelection, JourneyDetails, Subscription } from './types'

type Figure = string | number

const objection = (
  key: KeyIn<'codes.wealthOnboarding.ipoSubscription.investmentAmount.errorMessage'>,
  values?: Record<string, string>,
) => translate(`codes.wealthOnboarding.ipoSubscription.investmentAmount.errorMessage.${key}`, values)

/** The error text of an amount, or an empty text. An empty or zero upper bound means no limit. */
export function checkIpoInvestmentAmount(
  amount: Figure,
  upperBound: Figure,
  minimum: Figure,
  multiple: number,
  type: number,
) {
  const isOwn = type === INVESTMENT_AMOUNT_TYPE.CONTRIBUTION_AMOUNT
  const value = Number(amount)
  if (Number(upperBound) && Number(upperBound) < value)
    return objection(isOwn ? 'insufficientFund' : 'exceededLeverage')
  if (value < Number(minimum))
    return objection(isOwn ? 'minAmountRequired' : 'minLeverageAmountRequired', { minValue: formatNumber(minimum) })
  return value % multiple ? objection('multiplesRequired', { multiplier: formatNumber(multiple) }) : ''
}

export const leverageFee = (financed: number, leverage: JourneyDetails['leverage']) =>
  Math.round(financed * (leverage?.feePercent ?? 0)) / 100

/** The payload for the bank. Undefined while a step is incomplete. */
export function subscriptionOf(selection: IpoSelection): Subscription | undefined {
  const { nin, broker, tranche, contributionAmount, isLeverage, leverageAmount = 0, account } = selection
  if (!nin || !tranche || !contributionAmount || !account) return undefined
  return {
    nin,
    brokerAccountNumber: broker?.brokerAccountNumber,
    trancheCategory: tranche.category,
    contributionAmount,
    leverageAmount: isLeverage ? leverageAmount : 0,
    accountNumber: account.accountNumber,
  }
}
