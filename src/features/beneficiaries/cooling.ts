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
