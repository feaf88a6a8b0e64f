import { useState } from 'react'
import { InfoMessageRow, RadioField, Sheet } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { slotLabel } from '@/core/journey/AppointmentSlots'
import { DayCalendar } from '@/core/journey/calendars'
import { ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { bankHour, bankToday, DateFormat, getFormattedDate, inDays } from '@/core/utils/dates'
import { isWeekend, slotsOn } from '../slots'
import { marketPlaceEmailTrigger } from '../state'

const DAYS_AHEAD = 5

const EMAIL_PRODUCT_NAME = { NEED_HELP: 'NEED_HELP' }

const readClock = () => ({ today: bankToday(), hour: bankHour() })

function useBookingSlots() {
  const [now, setNow] = useState(readClock)
  const [selectedDate, setDate] = useState<string>()
  const [chosen, setSelectedSlot] = useState<string>()
  const labelsAt = (time: typeof now) => (selectedDate ? slotsOn(selectedDate, time).map(slotLabel) : [])
  const labels = labelsAt(now)
  const days = Array.from({ length: DAYS_AHEAD + 1 }, (_, at) => inDays(at, now.today))
  return {
    // The first day that can be booked. The calendar opens on its month.
    firstDay: days.find((day) => !isWeekend(day) && slotsOn(day, now).length),
    lastDay: days.at(-1),
    labels,
    selectedDate,
    selectedSlot: labels.find((label) => label === chosen),
    hasPassed: Boolean(chosen) && !labels.includes(chosen!),
    setSelectedSlot,
    setSelectedDate: (day: string) => {
      setDate(day)
      setNow(readClock())
    },
    /** Calls `send` only if the chosen time hasn't passed since the sheet was opened. */
    book: (send: (slot: string) => unknown) => {
      const time = readClock()
      setNow(time)
      if (chosen && labelsAt(time).includes(chosen)) send(chosen)
    },
  }
}

/** Books a call from the insurance team. The sheet is open while it is mounted. */
export function MarketplaceCallBackSheet({ onDismiss }: { onDismiss: () => void }) {
  const w = useTexts('codes.insuranceOnboarding.marketPlace')
  const navigation = useNavigation()
  const { firstDay, lastDay, labels, selectedDate, setSelectedDate, selectedSlot, setSelectedSlot, hasPassed, book } =
    useBookingSlots()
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
    book((selectedTimeSlot) =>
      send({
        emailType: EMAIL_PRODUCT_NAME.NEED_HELP,
        selectedDate: getFormattedDate(selectedDate, DateFormat.DO_MM_YYYY),
        selectedTimeSlot,
      }),
    )
  return (
    <Sheet
      visible
      onDismiss={onDismiss}
      title={w('chooseDate')}
      action={{ label: w('chooseSlot'), onPress: slotSelectionAction, loading: waiting, disabled: !selectedSlot }}
    >
      <DayCalendar value={selectedDate} onChange={setSelectedDate} min={firstDay} max={lastDay} isClosed={isWeekend} />
      {hasPassed && <InfoMessageRow infoMessage={w('slotPassed')} />}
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
