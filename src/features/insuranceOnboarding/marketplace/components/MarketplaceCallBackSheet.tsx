import { useState } from 'react'
import { InfoMessageRow, RadioField, Sheet } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { DayCalendar } from '@/core/journey/calendars'
import { ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { DateFormat, formatTimeToAmPm, getFormattedDate, inDays } from '@/core/utils/dates'
import { checkTimeExpired, isWeekend, slots } from '../slots'
import { marketPlaceEmailTrigger } from '../state'

const DAYS_AHEAD = 5

const EMAIL_PRODUCT_NAME = { NEED_HELP: 'NEED_HELP' }

function useBookingSlots() {
  const [selectedDate, setSelectedDate] = useState<string>()
  const [chosen, setSelectedSlot] = useState<string>()
  const filteredSlots = checkTimeExpired()
  const labels = (selectedDate === inDays(0) ? filteredSlots : slots).map(
    ({ timeslotStart, timeslotEnd }) => `${formatTimeToAmPm(timeslotStart)} - ${formatTimeToAmPm(timeslotEnd)}`,
  )
  // The calendar opens on the month of a day that can be booked.
  const firstDay = [0, 1, 2].map((at) => inDays(filteredSlots.length ? at : at + 1)).find((one) => !isWeekend(one))
  const selectedSlot = labels.find((label) => label === chosen)
  return { firstDay, labels, selectedDate, setSelectedDate, selectedSlot, setSelectedSlot }
}

/** Books a call from the insurance team; open while it is drawn. */
export function MarketplaceCallBackSheet({ onDismiss }: { onDismiss: () => void }) {
  const w = useTexts('codes.insuranceOnboarding.marketPlace')
  const navigation = useNavigation()
  const { firstDay, labels, selectedDate, setSelectedDate, selectedSlot, setSelectedSlot } = useBookingSlots()
  const { send, waiting } = useOrder(marketPlaceEmailTrigger, {
    onSuccess: (_, booked) => {
      onDismiss()
      navigation.navigate(ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS, {
        selectedDate: booked.selectedDate,
        selectedTime: booked.selectedTimeSlot,
      })
    },
  })
  const slotSelectionAction = () =>
    selectedSlot &&
    send({
      emailType: EMAIL_PRODUCT_NAME.NEED_HELP,
      selectedDate: getFormattedDate(selectedDate, DateFormat.DO_MM_YYYY),
      selectedTimeSlot: selectedSlot,
    })
  return (
    <Sheet
      visible
      onDismiss={onDismiss}
      title={w('chooseDate')}
      action={{ label: w('chooseSlot'), onPress: slotSelectionAction, loading: waiting, disabled: !selectedSlot }}
    >
      <DayCalendar
        value={selectedDate}
        onChange={setSelectedDate}
        min={firstDay}
        max={inDays(DAYS_AHEAD)}
        isClosed={isWeekend}
      />
      {selectedDate ? (
        <RadioField
          label={w('chooseYourSlot')}
          options={labels.map((label) => ({ value: label, label }))}
          value={selectedSlot}
          onChange={setSelectedSlot}
        />
      ) : (
        <InfoMessageRow infoMessage={w('calendarError')} />
      )}
    </Sheet>
  )
}
