import { translate } from '@/core/i18n/texts'
import { type DateInput, getFormattedDate } from '@/core/utils/dates'

/** "Sunday, 20th of December 2026" */
export const getChatHistoryDate = (date: DateInput) =>
  getFormattedDate(date, translate('codes.oza.boost.groupHistory.dayFormat'))
