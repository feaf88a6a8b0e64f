import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { type Beneficiary, BeneficiaryStatus } from './vocabulary'
import type { Translate } from '@/core/utils/errorTexts'
import './texts'

/** The unit of what is left of a cooling period, which comes as "03:59". */
export function getDurationTimeText(duration = '') {
  const [hours, minutes] = duration.split(':')
  if (minutes === undefined) return ''
  return hours === '00' ? 'minutes' : 'hours'
}

/** "03:59 hours" */
export function durationText(duration: string | undefined, t: Translate) {
  const unit = getDurationTimeText(duration)
  return unit ? t(`beneficiary.global.${unit}`, { duration }) : (duration ?? '')
}

/** What quick remit lets a new beneficiary be paid, in dirhams, whatever the record says. */
const QUICK_REMIT_COOLING_LIMIT = 7000

export const coolingLimitOf = ({ coolingLimitAmount }: Partial<Beneficiary>, isQuickRemit: boolean) =>
  coolingLimitAmount
    ? getCurrencyFormattedString(isQuickRemit ? QUICK_REMIT_COOLING_LIMIT : coolingLimitAmount, 'AED')
    : undefined

export const coolingPeriodMessage = ({ activeAfterDuration }: Partial<Beneficiary>, t: Translate) =>
  activeAfterDuration &&
  t('moneyTransferBene.beneCoolingPeriodMessage', { duration: durationText(activeAfterDuration, t) })

/** What somebody who has just added a beneficiary is told about paying them. */
export function createdTexts(beneficiary: Partial<Beneficiary>, isQuickRemit: boolean, t: Translate) {
  const { status, coolingLimitCount: count } = beneficiary
  const coolingLimitAmount = coolingLimitOf(beneficiary, isQuickRemit)
  if (status === BeneficiaryStatus.ACTIVE) return {}
  if (!coolingLimitAmount || !count) return { headerSubTitle: coolingPeriodMessage(beneficiary, t) }
  return {
    headerSubTitle: t('moneyTransferBene.bene2TransferCoolingMessage', { coolingLimitAmount, count }),
    subTitleBottom: t('moneyTransferBene.bene2TransferWaitActivationMessage', { coolingLimitAmount }),
  }
}
