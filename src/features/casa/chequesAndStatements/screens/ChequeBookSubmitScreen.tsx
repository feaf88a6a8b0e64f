import { Link } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_CHEQUE_BOOK_REQUEST_SUCCESS,
  ROUTE_CASA_CHEQUE_BOOK_SIGNATURE,
  ROUTE_CASA_SUBMIT_CHEQUE_BOOK_REQUEST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { openOutside } from '@/core/platform/openOutside'
import { useLazyRead } from '@/core/state/useOrder'
import { useToday } from '@/core/state/useToday'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { useParty } from '../../shared/AccountSelectWithModal'
import { DeliveryAddressCard } from '../../shared/cards'
import { getDeliveryDate } from '../../shared/delivery'
import { showCasaError } from '../../shared/errorCodes'
import { useSegment } from '../../shared/segment'
import { RenderChequeBookTAndC } from '../../shared/termsLinks'
import { requestChequeBook, signExists } from '../state'

export default function ChequeBookSubmitScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_SUBMIT_CHEQUE_BOOK_REQUEST>) {
  const text = useTexts('codes.casa.otherFeatures.chequebook.chequebookSubmit')
  const { addressLines, phoneNumber, ...order } = route.params.requestDetails
  const contact = { addressLines, phoneNumber }
  const account = useParty(order.accountNumber, text('account'))
  const terms = RenderChequeBookTAndC(useSegment().segment)
  const deliveryDate = getDeliveryDate(useToday())
  const { sendWithCode } = useOrderWithCode(requestChequeBook, {
    onSuccess: (receipt) =>
      finishJourney(ROUTE_CASA_CHEQUE_BOOK_REQUEST_SUCCESS, {
        bookingDetails: { ...receipt, ...contact, deliveryDate },
      }),
    onError: showCasaError,
  })
  const openChequeBookOtp = () => sendWithCode(order, { header: { headerText: text('headerText'), progress: 0.7 } })
  // Checked before the one-time password is sent: without a signature on file the bank refuses the order.
  const signature = useLazyRead(signExists, {
    onSuccess: ({ customerSignAvailable }) =>
      customerSignAvailable ? openChequeBookOtp() : navigation.navigate(ROUTE_CASA_CHEQUE_BOOK_SIGNATURE),
    onError: openChequeBookOtp,
    onUnheard: openChequeBookOtp,
  })
  return (
    <ReviewPage
      progress={0.5}
      summary={{
        from: account,
        rows: [
          { label: text('noOfChequebooks'), value: order.noOfChequebooks },
          { label: text('noOfLeaves'), value: order.noOfLeaves },
          { label: text('delivery'), value: deliveryDate },
        ],
      }}
      action={{ onPress: () => signature.send(), loading: signature.waiting }}
    >
      <DeliveryAddressCard {...contact} />
      {terms && <Link text={text('terms')} onPress={() => openOutside(terms)} />}
    </ReviewPage>
  )
}
