import type { Translate } from '@/core/i18n/textKeys'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { durationText } from '@/features/beneficiaries/shared/cooling'
import { BeneficiaryStatus } from '@/features/beneficiaries/shared/vocabulary'
import { QRCurrency } from '../moneyTransferConstants'
import type { Payee } from '../types'

/** When, and with how much, a new beneficiary can be paid. */
export function coolingText(
  { status, activeAfterDuration, coolingLimitAmount, coolingLimitCount }: Payee,
  t: Translate,
) {
  if (status !== BeneficiaryStatus.IN_COOLING_PERIOD) return undefined
  const duration = durationText(activeAfterDuration, t)
  if (!duration || (coolingLimitAmount && !coolingLimitCount)) return t('moneyTransferBene.pendingActivation')
  return t(coolingLimitAmount ? 'sendMoney.addBeneficiary.coolingWithLimit' : 'sendMoney.addBeneficiary.cooling', {
    duration,
    amount: getCurrencyFormattedString(coolingLimitAmount, QRCurrency.AE),
    times: coolingLimitCount,
  })
}
