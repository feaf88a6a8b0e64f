import type { Translate } from '@/core/i18n/textKeys'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { type BankTime, DateFormat, daysUntil, getFormattedDate, readDate } from '@/core/utils/dates'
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

type Waiting = Pick<Partial<Beneficiary>, 'activeAfterDuration' | 'coolingLimitAmount' | 'coolingLimitCount'> & {
  status?: string
}

/** The bank tells what was left when it answered, so the end is reckoned once for each record. */
const ends = new WeakMap<Waiting, BankTime>()

function endOf(beneficiary: Waiting) {
  const [hours, minutes = 0] = partsOf(beneficiary.activeAfterDuration)
  const end = ends.get(beneficiary) ?? readDate(Date.now()).add(hours * 60 + minutes, 'minute')
  ends.set(beneficiary, end)
  return end
}

/** From when a beneficiary can be paid: "2:30 PM today"; nothing when the bank doesn't tell it. */
export function payableFrom(beneficiary: Waiting, t: Translate) {
  if (!hoursOf(beneficiary.activeAfterDuration)) return ''
  const end = endOf(beneficiary)
  const time = getFormattedDate(end, 'h:mm\u00a0A')
  const days = daysUntil(end)
  return days > 1
    ? getFormattedDate(end, DateFormat.DD_MM_YYYY_HH_MM_A)
    : t(`beneficiary.global.${days === 1 ? 'tomorrowAt' : 'todayAt'}`, { time })
}

/** What quick remit lets a new beneficiary be paid, in dirhams, whatever the record says. */
const QUICK_REMIT_COOLING_LIMIT = 7000

export const coolingLimitOf = ({ coolingLimitAmount }: Partial<Beneficiary>, isQuickRemit: boolean) =>
  coolingLimitAmount
    ? getCurrencyFormattedString(isQuickRemit ? QUICK_REMIT_COOLING_LIMIT : coolingLimitAmount, 'AED')
    : undefined

export function coolingPeriodMessage(beneficiary: Waiting, t: Translate) {
  const duration = durationText(beneficiary.activeAfterDuration, t)
  return duration && t('moneyTransferBene.beneCoolingPeriodMessage', { duration, time: payableFrom(beneficiary, t) })
}

/** When, and with how much, a new beneficiary can be paid; nothing about one who isn't new. */
export function coolingText(beneficiary: Waiting, t: Translate) {
  const { status, coolingLimitAmount, coolingLimitCount: times } = beneficiary
  if (status !== BeneficiaryStatus.IN_COOLING_PERIOD) return undefined
  const time = payableFrom(beneficiary, t)
  if (!time || (coolingLimitAmount && !times)) return t('moneyTransferBene.pendingActivation')
  if (!coolingLimitAmount) return coolingPeriodMessage(beneficiary, t).replaceAll('**', '')
  const amount = getCurrencyFormattedString(coolingLimitAmount, 'AED')
  return t('moneyTransferBene.coolingWithLimit', { amount, time, times })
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
