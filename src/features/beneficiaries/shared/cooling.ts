import type { Translate } from '@/core/i18n/textKeys'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import '../texts'
import { type Beneficiary, BeneficiaryStatus } from './vocabulary'

type Duration = Beneficiary['activeAfterDuration']

/** What is left of a cooling period. The bank gives hours, or hours and minutes as "03:59". */
const partsOf = (duration: Duration = '') =>
  String(duration).split(':').map(Number) as [hours: number, minutes?: number]

export function hoursOf(duration: Duration) {
  const [hours, minutes = 0] = partsOf(duration)
  return Math.ceil(hours + minutes / 60)
}

export function getDurationTimeText(duration: Duration) {
  if (!hoursOf(duration)) return ''
  return partsOf(duration)[0] ? 'hours' : 'minutes'
}

/** "4 hours", "45 minutes"; nothing when the bank doesn't tell it. */
export function durationText(duration: Duration, t: Translate) {
  const unit = getDurationTimeText(duration)
  return unit && t(`beneficiary.global.${unit}`, { count: unit === 'hours' ? hoursOf(duration) : partsOf(duration)[1] })
}

/** What quick remit lets a new beneficiary be paid, in dirhams, whatever the record says. */
const QUICK_REMIT_COOLING_LIMIT = 7000

export const coolingLimitOf = ({ coolingLimitAmount }: Partial<Beneficiary>, isQuickRemit: boolean) =>
  coolingLimitAmount
    ? getCurrencyFormattedString(isQuickRemit ? QUICK_REMIT_COOLING_LIMIT : coolingLimitAmount, 'AED')
    : undefined

export function coolingPeriodMessage({ activeAfterDuration }: Partial<Beneficiary>, t: Translate) {
  const duration = durationText(activeAfterDuration, t)
  return duration && t('moneyTransferBene.beneCoolingPeriodMessage', { duration })
}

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
