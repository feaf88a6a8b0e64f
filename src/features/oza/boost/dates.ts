import { translate } from '@/core/i18n/texts'
import { type DateInput, getFormattedDate, readDate } from '@/core/utils/dates'
import './texts'

const getDateDiff = (first: DateInput, second: DateInput) =>
  readDate(first).startOf('day').diff(readDate(second).startOf('day'), 'day')

export const getDaysLeft = (date: DateInput) => getDateDiff(date, new Date())

/** "Sunday, 20th of December 2026" */
export const getChatHistoryDate = (date: DateInput) =>
  getFormattedDate(date, translate('codes.oza.boost.groupHistory.dayFormat'))
