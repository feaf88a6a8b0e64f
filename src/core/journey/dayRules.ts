import { translate } from '@/core/i18n/texts'
import { bankDay, type DateInput } from '@/core/utils/dates'
import './texts'

/**
 * The rule of a day that is `first` at the earliest: one that was chosen may have come while the form stood open.
 *
 *   const tomorrow = inDays(1, useToday())
 *   const form = useForm({ startDate: '' }, { startDate: notBefore(tomorrow) })
 */
export const notBefore = (first: string) => (day: DateInput) =>
  Boolean(day) && bankDay(day) < first && translate('journey.day.choose')
