/*
 * Builds what booking an appointment needs: the save request, the times in UTC and the words of
 * the calendar entry. With the default offset, a slot at 9:00 is padded to 09:00 and becomes 05:00
 * UTC; without the padding the string would not be valid ISO.
 */
import type { Translate } from '@/core/i18n/textKeys'
import { Endpoints } from '@/core/network/endpoints'
import { bankDay } from '@/core/utils/dates'
import { ProductTypes } from '../../shared/casaConstants'
import type { SaveEnvelope } from '../state'
import type { TimeSlot } from './state'

export const getBookAppointmentDataToSave = (
  { casaTimeSlotId }: TimeSlot,
  debitCardRequired: boolean,
): SaveEnvelope => ({
  url: Endpoints.CASA_BOOK_APPOINTMENT,
  appointmentSlotId: casaTimeSlotId,
  debitCardRequired,
})

/** Converts a time at the bank to ISO format, independent of the phone's time zone. */
export const isoDate = (date: string, time: string, offset = '+04:00') =>
  new Date(`${bankDay(date)}T${time.padStart(5, '0')}${offset}`).toISOString()

export function getCalendarLabels(t: Translate, isHighRisk: boolean, productType: string, gold = false) {
  // Gold takes precedence over the product type, so a gold customer with an Islamic product gets
  // the gold word.
  const word = gold ? 'gold' : productType === ProductTypes.ISLAMIC && 'islamic'
  // The space belongs to the word, so without a word the title gets no stray gap.
  const account = word ? `${t(`codes.casa.onboarding.bookAppointment.${word}`)} ` : ''
  return isHighRisk
    ? {
        title: t('codes.casa.onboarding.bookAppointment.highRiskTitle', { account }),
        desc: t('codes.casa.onboarding.bookAppointment.highRiskDesc'),
      }
    : {
        title: t('codes.casa.onboarding.bookAppointment.nonHighRiskTitle', { account }),
        desc: t('codes.casa.onboarding.bookAppointment.nonHighRiskDesc'),
      }
}
