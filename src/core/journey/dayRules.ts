import { translate } from '@/core/i18n/texts'
import { bankDay, type DateInput } from '@/core/utils/dates'
import './texts'

/**
 * A form rule: the day must not be before `first`. With `useToday`, as below, it also rejects a day that was valid when
 * it was chosen, but no longer is because midnight has passed.
 *
 *   const tomorrow = inDays(1, useToday())
 *   const form = useForm({ startDate: '' }, { startDate: notBefore(tomorrow) })
 */
export const notBefore = (first: string) => (day: DateInput) =>
  Boolean(day) && bankDay(day) < first && translate('journey.day.choose')
