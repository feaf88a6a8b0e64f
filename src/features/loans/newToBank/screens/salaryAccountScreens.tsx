import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { loansAnalyticsParams, loansClickEvents } from '@/core/analytics/journeys'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Loaded, Page, RadioField, rules, successFloatingMessage, useForm, YesNoField } from '@/core/components'
import { MailIcon } from '@/core/components/icons/drawings'
import { type Appointment, AppointmentSlots } from '@/core/journey/AppointmentSlots'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_LOANS_BOOK_APPOINTMENT,
  ROUTE_LOANS_DEBIT_CARD_REQ,
  ROUTE_LOANS_GENERIC_LANDING,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { UsPersonQuestionsSheet } from '@/features/applicant/tax/UsPersonQuestions'
import { type Fatca, fatcaOf, tickedIn } from '@/features/applicant/tax/tax'
import { ActionCard } from '../../components/pieces'
import { useCapture, useLoanJourney, useLookAtLanding, useRefusalBanner } from '../../journey'
import { CASA_TNC_CONV_URL, CASA_TNC_ISLAMIC_URL } from '../../loansConstants'
import { PRODUCT_TYPE } from '../../loansEnums'
import { useLoanTranslation } from '../../useLoanTranslation'
import type { AppointmentSlot } from '../slotDays'
import { bookAppointment, getAppointmentSlots, sendKFS, submitCasaAccount } from '../state'

export function FatcaInfo({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const { productType } = useLoanJourney()
  const [fatca, setFatca] = useState<Fatca>()
  const [isAsking, setIsAsking] = useState(false)
  const form = useForm({ agreed: false }, { agreed: rules.required(lt('loanDetail.agreeFirst')) })
  const keyFacts = useCapture(sendKFS, () => successFloatingMessage(dispatch, lt('fatca.kfsSent')))
  const isUsPerson = fatca && tickedIn(fatca).length > 0
  const terms = productType === PRODUCT_TYPE.ISLAMIC ? CASA_TNC_ISLAMIC_URL : CASA_TNC_CONV_URL
  return (
    <Page
      title={lt('debitCardApproval.screenTitle')}
      progress={0.3}
      heading={lt('fatca.title')}
      intro={lt('fatca.description')}
      footer={<ConsentLine {...form.choice('agreed')} text={lt('fatca.consent')} links={{ terms }} />}
      action={{
        label: lt('actions.continue'),
        disabled: !fatca,
        onPress: form.submit(() => fatca && navigation.navigate(ROUTE_LOANS_DEBIT_CARD_REQ, { fatca })),
      }}
    >
      <YesNoField value={isUsPerson} onChange={(isYes) => (isYes ? setIsAsking(true) : setFatca(fatcaOf()))} />
      <ActionCard
        icon={<MailIcon />}
        title={lt('fatca.sendKfs')}
        disabled={keyFacts.waiting}
        onPress={() => keyFacts.send()}
      />
      {isAsking && (
        <UsPersonQuestionsSheet fatcaValues={fatca} onDismiss={() => setIsAsking(false)} onSave={setFatca} />
      )}
    </Page>
  )
}

export function DebitCardRequest({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_DEBIT_CARD_REQ>) {
  const lt = useLoanTranslation()
  const { addEventParam } = useJourneyAnalytics()
  const [debitCardNeeded, setDebitCardNeeded] = useState(true)
  const next = () => {
    addEventParam(
      loansAnalyticsParams.DEBIT_CARD_NEEDED,
      debitCardNeeded ? 'DEBIT_CARD_REQUIRED' : 'DEBIT_CARD_NOT_REQUIRED',
    )
    navigation.navigate(ROUTE_LOANS_BOOK_APPOINTMENT, { ...route.params, debitCardNeeded })
  }
  return (
    <Page
      title={lt('debitCardApproval.screenTitle')}
      progress={0.6}
      heading={lt('debitCardApproval.titleQuestion')}
      action={{
        label: lt('actions.bookAppointment'),
        onPress: next,
        analyticsId: loansClickEvents.CASA_DEBIT_CARD_CONFIRMATION_SUBMIT,
      }}
    >
      <RadioField
        inRow
        options={[true, false].map((value) => ({ value, label: lt(value ? 'labels.yes' : 'labels.no') }))}
        value={debitCardNeeded}
        onChange={setDebitCardNeeded}
      />
    </Page>
  )
}

export function BookAppointment({ route }: ScreenProps<typeof ROUTE_LOANS_BOOK_APPOINTMENT>) {
  const lt = useLoanTranslation()
  const slots = useRead(getAppointmentSlots)
  const [appointment, setAppointment] = useState<Appointment<AppointmentSlot>>()
  const isOrdered = useAppSelector(({ loans }) =>
    Boolean(loans.personalLoanJourney.casaOnBoard.submitCasaAccount.response),
  )
  const tell = useRefusalBanner()
  const lookAtLanding = useLookAtLanding()
  const [wasRefused, setWasRefused] = useState(false)
  const backToLanding = () => finishJourney(ROUTE_LOANS_GENERIC_LANDING)
  const booking = useOrder(bookAppointment, {
    onSuccess: backToLanding,
    // Another time is to be chosen from those that are free now.
    onError: (error) => {
      tell(error)
      setWasRefused(true)
      setAppointment(undefined)
      slots.retry()
    },
    onLost: lookAtLanding,
  })
  const book = () => appointment && booking.send({ timeslotId: appointment.slot.timeslotId })
  // A lost answer is cleared up by the booking, which takes an account. What was accepted is never ordered again.
  const ordering = useOrder(submitCasaAccount, { onSuccess: book, onError: tell, onLost: book })
  return (
    <Page
      title={lt('debitCardApproval.screenTitle')}
      progress={0.9}
      heading={lt('bookAppointment.title')}
      intro={lt('bookAppointment.description')}
      secondary={
        Boolean(wasRefused || slots.error || slots.response?.length === 0) && {
          label: lt('bookAppointment.later'),
          onPress: backToLanding,
        }
      }
      action={{
        label: lt('bookAppointment.chooseThisSlot'),
        onPress: () => void (isOrdered ? book() : ordering.send(route.params)),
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
