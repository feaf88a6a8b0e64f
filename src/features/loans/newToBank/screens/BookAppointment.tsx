import { useState } from 'react'
import { Loaded, Page } from '@/core/components'
import { type Appointment, AppointmentSlots } from '@/core/journey/AppointmentSlots'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_LOANS_BOOK_APPOINTMENT, ROUTE_LOANS_GENERIC_LANDING } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { useUpToDate } from '@/core/state/useUpToDate'
import { useLookAtLanding, useRefusalBanner } from '../../shared/journey'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { type AppointmentSlot, branchOf } from '../slotDays'
import { bookAppointment, getAppointmentSlots, submitCasaAccount } from '../state'

export default function BookAppointment({ route }: ScreenProps<typeof ROUTE_LOANS_BOOK_APPOINTMENT>) {
  const lt = useLoanTranslation()
  const slots = useRead(getAppointmentSlots)
  const [appointment, setAppointment] = useState<Appointment<AppointmentSlot>>()
  const taken = useAppSelector(({ loans }) => loans.personalLoanJourney.casaOnBoard.submitCasaAccount.response)
  const showRefusal = useRefusalBanner()
  const lookAtLanding = useLookAtLanding()
  const [wasRefused, setWasRefused] = useState(false)
  const backToLanding = () => finishJourney(ROUTE_LOANS_GENERIC_LANDING)
  const booking = useOrder(bookAppointment, {
    onSuccess: backToLanding,
    // The chosen time may be taken by now, so the customer chooses from a refetched list.
    onError: (error) => {
      showRefusal(error)
      setWasRefused(true)
      setAppointment(undefined)
      slots.retry()
    },
    onLost: lookAtLanding,
  })
  const branch = branchOf(slots.response ?? [], appointment?.slot)
  const book = () => appointment && booking.send({ timeslotId: appointment.slot.timeslotId })
  const ordering = useUpToDate(submitCasaAccount, taken, { onSuccess: book, onError: showRefusal, onLost: showRefusal })
  return (
    <Page
      title={lt('debitCardApproval.screenTitle')}
      progress={0.9}
      heading={lt('bookAppointment.title')}
      intro={branch ? lt('bookAppointment.atBranch', { branch }) : lt('bookAppointment.description')}
      secondary={
        Boolean(wasRefused || slots.error || slots.response?.length === 0) && {
          label: lt('bookAppointment.later'),
          onPress: backToLanding,
        }
      }
      action={{
        label: lt('bookAppointment.chooseThisSlot'),
        onPress: () => void ordering.bringUpToDate(route.params),
        disabled: !appointment,
        loading: ordering.waiting || booking.waiting,
      }}
    >
      <Loaded state={slots} empty={lt('bookAppointment.none')}>
        {(days) => <AppointmentSlots days={days} value={appointment} onChange={setAppointment} />}
      </Loaded>
    </Page>
  )
}
