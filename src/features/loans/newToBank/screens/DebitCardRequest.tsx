import { loansAnalyticsParams, loansClickEvents } from '@/core/analytics/journeys'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Page, RadioField } from '@/core/components'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_LOANS_BOOK_APPOINTMENT, ROUTE_LOANS_DEBIT_CARD_REQ } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function DebitCardRequest({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_DEBIT_CARD_REQ>) {
  const lt = useLoanTranslation()
  const { addEventParam } = useJourneyAnalytics()
  const [debitCardNeeded, setDebitCardNeeded] = useKept(CUSTOMER, 'debitCardNeeded', true)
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
