import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_PAPER_STATEMENTS_REQUEST_SUCCESS,
  ROUTE_CASA_SUBMIT_PAPER_STATEMENTS_REQUEST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useToday } from '@/core/state/useToday'
import { getFormattedDate } from '@/core/utils/dates'
import { useParty } from '../../shared/AccountSelectWithModal'
import { DeliveryAddressCard } from '../../shared/cards'
import { getDeliveryDate } from '../../shared/delivery'
import { showCasaError } from '../../shared/errorCodes'
import { requestPaperStatements } from '../state'

export default function PaperStatementsSubmitScreen({
  route,
}: ScreenProps<typeof ROUTE_CASA_SUBMIT_PAPER_STATEMENTS_REQUEST>) {
  const text = useTexts('codes.casa.otherFeatures.paperStatement.submit')
  const { accountNumber, fromDate, toDate, ...contact } = route.params.requestDetails
  const account = useParty(accountNumber, text('account'))
  const deliveryDate = getDeliveryDate(useToday())
  const { send, waiting } = useOrder(requestPaperStatements, {
    onSuccess: (receipt) =>
      finishJourney(ROUTE_CASA_PAPER_STATEMENTS_REQUEST_SUCCESS, {
        bookingDetails: { ...receipt, ...contact, deliveryDate },
      }),
    onError: showCasaError,
  })
  return (
    <ReviewPage
      progress={1}
      summary={{
        from: account,
        rows: [
          { label: text('from'), value: getFormattedDate(fromDate) },
          { label: text('to'), value: getFormattedDate(toDate) },
          { label: text('delivery'), value: deliveryDate },
        ],
      }}
      action={{ onPress: () => send({ accountNumber, fromDate, toDate }), loading: waiting }}
    >
      <DeliveryAddressCard {...contact} />
    </ReviewPage>
  )
}
