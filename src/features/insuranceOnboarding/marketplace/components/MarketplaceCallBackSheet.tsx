import { useState } from 'react'
import { RadioField, Sheet } from '@/core/components'
import { DayCalendar, inDays } from '@/core/journey/calendars'
import { ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { DateFormat, formatTimeToAmPm, getFormattedDate } from '@/core/utils/dates'
import { Note } from '../../common/components/pieces'
import { useWords } from '../../common/useWords'
import { checkTimeExpired, isWeekend, slots } from '../slots'
import { marketPlaceEmailTrigger } from '../state'
import '../texts'

const DAYS_AHEAD = 5

/** Books a call from the insurance team; open while it is drawn. */
export function MarketplaceCallBackSheet({ onDismiss }: { onDismiss: () => void }) {
  const w = useWords('marketPlace')
  const navigation = useNavigation()
  const [day, setDay] = useState<string>()
  const [chosen, setChosen] = useState<string>()
  const filteredSlots = checkTimeExpired()
  const labels = (day === inDays(0) ? filteredSlots : slots).map(
    ({ timeslotStart, timeslotEnd }) => `${formatTimeToAmPm(timeslotStart)} - ${formatTimeToAmPm(timeslotEnd)}`,
  )
  // The calendar opens on the month of a day that can be booked.
  const firstDay = [0, 1, 2].map((at) => inDays(filteredSlots.length ? at : at + 1)).find((one) => !isWeekend(one))
  const slot = labels.find((label) => label === chosen)
  const { send, waiting } = useOrder(marketPlaceEmailTrigger, {
    onSuccess: (_, { selectedDate, selectedTimeSlot }) => {
      onDismiss()
      navigation.navigate(ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS, { selectedDate, selectedTime: selectedTimeSlot })
    },
  })
  const book = () =>
    slot &&
    send({ emailType: 'NEED_HELP', selectedDate: getFormattedDate(day, DateFormat.DO_MM_YYYY), selectedTimeSlot: slot })
  return (
    <Sheet
      visible
      onDismiss={onDismiss}
      title={w('chooseDate')}
      action={{ label: w('chooseSlot'), onPress: book, loading: waiting, disabled: !slot }}
    >
      <DayCalendar value={day} onChange={setDay} min={firstDay} max={inDays(DAYS_AHEAD)} isClosed={isWeekend} />
      {day ? (
        <RadioField
          label={w('chooseYourSlot')}
          options={labels.map((label) => ({ value: label, label }))}
          value={slot}
          onChange={setChosen}
        />
      ) : (
        <Note>{w('calendarError')}</Note>
      )}
    </Sheet>
  )
}
