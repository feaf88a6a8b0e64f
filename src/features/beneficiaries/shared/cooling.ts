import type { Translate } from '@/core/i18n/textKeys'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { bankNow, type BankTime, DateFormat, daysUntil, getFormattedDate, isPhoneAbroad } from '@/core/utils/dates'
import '../texts'
import { type Beneficiary, BeneficiaryStatus, TransferType } from './vocabulary'

type Duration = Beneficiary['activeAfterDuration']

/** The remaining cooling period. The bank returns hours, or hours and minutes as "03:59". */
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

/** "4 hours", "45 minutes". Empty if the bank returns no duration. */
export function durationText(duration: Duration, t: Translate) {
  const unit = getDurationTimeText(duration)
  return unit && t(`beneficiary.global.${unit}`, { count: unit === 'hours' ? hoursOf(duration) : partsOf(duration)[1] })
}

type Waiting = Pick<
  Partial<Beneficiary>,
  'activeAfterDuration' | 'coolingLimitAmount' | 'coolingLimitCount' | 'serviceTypeCode'
> & { status?: string }

/** The bank returns the remaining time, so the end is calculated only once for each record. */
const ends = new WeakMap<Waiting, BankTime>()

function endOf(beneficiary: Waiting) {
  const [hours, minutes = 0] = partsOf(beneficiary.activeAfterDuration)
  const end = ends.get(beneficiary) ?? bankNow().add(hours * 60 + minutes, 'minute')
  ends.set(beneficiary, end)
  return end
}

/**
 * When a beneficiary can be paid: "2:30 PM today", or "2:30 PM today, UAE time" on a phone abroad. Empty if the bank
 * returns no duration.
 */
export function payableFrom(beneficiary: Waiting, t: Translate) {
  if (!hoursOf(beneficiary.activeAfterDuration)) return ''
  const end = endOf(beneficiary)
  const time = getFormattedDate(end, 'h:mm\u00a0A')
  const days = daysUntil(end)
  const text =
    days > 1
      ? getFormattedDate(end, DateFormat.DD_MM_YYYY_HH_MM_A)
      : t(`beneficiary.global.${days === 1 ? 'tomorrowAt' : 'todayAt'}`, { time })
  return isPhoneAbroad() ? t('beneficiary.global.uaeTime', { time: text }) : text
}

/** Quick remit's limit for new beneficiaries, in dirhams. It overrides that of the record. */
const QUICK_REMIT_COOLING_LIMIT = 7000

/** Dirhams within the UAE can only be sent after the cooling period. */
export const isPayableWhileCooling = (type: string | undefined) =>
  type !== TransferType.WITHIN_VELMORA && type !== TransferType.LOCAL

/** What can be sent during the cooling period. Undefined if nothing can. */
export const coolingLimitOf = ({ serviceTypeCode, coolingLimitAmount }: Waiting, isQuickRemit = false) =>
  coolingLimitAmount && isPayableWhileCooling(serviceTypeCode)
    ? getCurrencyFormattedString(isQuickRemit ? QUICK_REMIT_COOLING_LIMIT : coolingLimitAmount, 'AED')
    : undefined

export function coolingPeriodMessage(beneficiary: Waiting, t: Translate) {
  const duration = durationText(beneficiary.activeAfterDuration, t)
  return duration && t('moneyTransferBene.beneCoolingPeriodMessage', { duration, time: payableFrom(beneficiary, t) })
}

/** When a new beneficiary can be paid, and how much. Undefined outside the cooling period. */
export function coolingText(beneficiary: Waiting, t: Translate) {
  const { status, coolingLimitCount: times } = beneficiary
  if (status !== BeneficiaryStatus.IN_COOLING_PERIOD) return undefined
  const amount = coolingLimitOf(beneficiary)
  const time = payableFrom(beneficiary, t)
  if (!time || (amount && !times)) return t('moneyTransferBene.pendingActivation')
  if (!amount) return coolingPeriodMessage(beneficiary, t).replaceAll('**', '')
  return t('moneyTransferBene.coolingWithLimit', { amount, time, times })
}

/** The texts about paying a beneficiary that was just added. */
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
