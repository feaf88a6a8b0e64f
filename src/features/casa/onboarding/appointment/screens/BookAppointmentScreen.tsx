/*
 * Lets a customer whose account has just been opened book an appointment, and then leads on to
 * creating a login. The slots are read for the customer's coordinates; the chosen slot and the
 * debit card answer go out together through `commonSave`. Success stores the appointment, moves on
 * and may add a calendar entry. A refusal reloads the slots and offers to do without an
 * appointment, while a lost answer leads to the error page, whose button goes on too. No outcome
 * may strand the customer here, because the account already exists.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { CheckField, Loaded, Page, RadioField, SkeletonRows, Text, useForm } from '@/core/components'
import { AppointmentSlots } from '@/core/journey/AppointmentSlots'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CASA_ONBOARDING_CREATE_USERNAME, ROUTE_CASA_ONBOARDING_ERROR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { addCalendarEvent } from '@/core/platform/calendar'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { customerMoreInfoSelector } from '../../customerRecord'
import { employmentInfoSelector } from '../../employment/state'
import { errorIdOf } from '../../errors/errorIdOf'
import { backToHomeScreen } from '../../navigation'
import { commonSave } from '../../state'
import { finishLater } from '@/features/applicant/credentials/finishLater'
import { useStep } from '../../useStep'
import { getBookAppointmentDataToSave, getCalendarLabels, isoDate } from '../casaAppointmentUtils'
import { debitCardRules, getDebitCardChoices } from '../../product/debitCard'
import { bookingSlots, setAppointmentDateTime, type TimeSlot } from '../state'

/**
 * Stands in when the communication address has no coordinates, as the slots can't be read without
 * a latitude and longitude.
 */
const DUBAI = { lat: 25.2048, lng: 55.2708 }

export default function BookAppointmentScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { accountCreated, communicationArea, communicationAddress, debitCardRequired, selectedProductDetails } =
    useAppSelector(customerMoreInfoSelector)
  const { isGoldEligible: gold } = useAppSelector(employmentInfoSelector)
  const { logAnalyticEvents, fail } = useStep('Appointment', 'BookAppointment', {
    adjustEventName: 'ZBook_appt_loaded',
    adjustVelmoraEventName: gold ? 'Step_21_1_Gold_Book_Appointment' : 'Step_21_Book_Appointment',
    gaEventName: 'CASA_Appointment_Book_PageLoaded',
  })
  const { lat, lng } = communicationArea?.geometry?.location ?? DUBAI
  const slots = useRead(bookingSlots, { latitude: lat, longitude: lng })
  const [chosen, setChosen] = useState<{ date: string; slot: TimeSlot }>()
  const [wantsEvent, setWantsEvent] = useState(true)
  // Unanswered if the application was resumed or its journey didn't ask. Then this page asks.
  const form = useForm({ isWanted: debitCardRequired }, debitCardRules, { keeps: false })
  // Nothing sets this back to false, so after one refusal the customer can go on without an
  // appointment for as long as the page is open.
  const [wasRefused, setWasRefused] = useState(false)

  // Shared by a successful booking, the "later" button and the error page's button, so that these
  // ways out end at the same step.
  const goOn = () => finishJourney(ROUTE_CASA_ONBOARDING_CREATE_USERNAME)
  const { send, waiting } = useOrder(commonSave, {
    onError: (failure) => {
      // Other failures would lead out of the journey, but the customer still needs a login for the new account.
      fail(errorIdOf(failure) === 'E_CASA_SLOT_NOT_AVAILABLE' ? failure : {})
      // Lets the customer continue without an appointment, e.g. if the bank already has one.
      setWasRefused(true)
      // The refused slot may be missing from the new list. Clearing it also disables the booking
      // button until another slot is picked.
      setChosen(undefined)
      slots.retry()
    },
    // Continues to the login, whether or not the appointment was booked.
    onLost: () =>
      navigation.navigate(ROUTE_CASA_ONBOARDING_ERROR, {
        errorMessage: t('codes.casa.onboarding.bookAppointment.lost'),
        errorDetails: t('codes.casa.onboarding.bookAppointment.lostDetails'),
        buttonLabel: t('codes.casa.onboarding.nextButtonLabel'),
        hideLeft: true,
        onClick: goOn,
      }),
  })

  // The form checks the debit card answer before this runs, so an unanswered question sends
  // nothing.
  const book = form.submit(async ({ isWanted = false }) => {
    // A failed save ends here without further handling, since `onError` and `onLost` above have
    // dealt with it.
    if (!chosen || !(await send(getBookAppointmentDataToSave(chosen.slot, isWanted))).ok) return
    const { date } = chosen
    const { timeslotStart: fromTime, timeslotEnd: toTime } = chosen.slot
    dispatch(setAppointmentDateTime({ date, fromTime, toTime }))
    logAnalyticEvents({
      adjustEventName: 'ZBook_appt_completed',
      adjustVelmoraEventName: gold ? 'Step_22_1_Gold_Confirm_Appointment' : 'Step_22_Confirm_Appointment',
    })
    // Moving on comes before the calendar, which isn't awaited, so neither a slow nor a failed
    // calendar entry holds up the login.
    goOn()
    if (!wantsEvent) return
    const { title, desc } = getCalendarLabels(t, accountCreated.isHighRisk, selectedProductDetails.productType, gold)
    addCalendarEvent({
      startDate: isoDate(date, fromTime),
      endDate: isoDate(date, toTime),
      title,
      notes: desc,
      location: communicationAddress,
    })
  })

  // Undefined until there is a response, so a list that is still loading doesn't count as full. An
  // empty list does, because `every` is true for it, and so does a list like `[{ date:
  // '2027-01-04' }]`, whose day has no slots. A single free slot on one day makes it false. When
  // full, the page shows a notice in place of the slots and offers the "later" button.
  const isFull = slots.response?.every((day) => !day.slots?.length)
  return (
    <Page
      title={t('codes.casa.onboarding.bookAppointment.heading')}
      progress={0.85}
      onBack={false}
      onExit={backToHomeScreen}
      exitText={finishLater(t, accountCreated.accountNo)}
      heading={t('codes.casa.onboarding.bookAppointment.accountCreated')}
      intro={t('codes.casa.onboarding.bookAppointment.info')}
      secondary={
        Boolean(isFull || slots.error || wasRefused) && {
          label: t('codes.casa.onboarding.bookAppointment.later'),
          onPress: goOn,
        }
      }
      action={{
        label: t('codes.casa.onboarding.bookAppointment.book'),
        onPress: book,
        disabled: !chosen,
        loading: waiting,
      }}
    >
      <Loaded state={slots} skeleton={<SkeletonRows count={4} rowHeight={71} />}>
        {(days) =>
          isFull ? (
            <Text grey>{t('codes.casa.onboarding.bookAppointment.noSlotAvailable')}</Text>
          ) : (
            <AppointmentSlots days={days} value={chosen} onChange={setChosen} />
          )
        }
      </Loaded>
      {debitCardRequired === undefined && (
        <RadioField
          label={t('codes.casa.onboarding.debitCard.screen1.title')}
          options={getDebitCardChoices()}
          {...form.choice('isWanted')}
        />
      )}
      <CheckField
        label={t('codes.casa.onboarding.bookAppointment.addToCalendar')}
        value={wantsEvent}
        onChange={setWantsEvent}
      />
    </Page>
  )
}
