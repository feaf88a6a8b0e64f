import { InfoMessageRow } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import type { Summary } from '@/core/journey/summary'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { useParty } from '../../shared/AccountSelectWithModal'
import { showCasaError } from '../../shared/errorCodes'
import type { Receipt } from '../../shared/state'
import { createVM, encashVM } from '../state'

const CURRENCY = 'AED'

export default function TavrinorBookingInConclusionScreen({
  route,
}: ScreenProps<typeof ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE>) {
  const { encashItemData: group, ...order } = route.params
  const isEncashJourney = Boolean(group)
  const text = useTexts(isEncashJourney ? 'codes.casa.tavrinor.encashment' : 'codes.casa.tavrinor.bookcertificate')
  const party = useParty(order.accountNumber)
  const summary: Summary = {
    amount: order.amount,
    currency: CURRENCY,
    [group ? 'to' : 'from']: party,
    rows: [{ label: text('count'), value: order.noOfCertificates }],
  }
  const handlers = {
    onSuccess: (receipt: Receipt) =>
      finishJourney(ROUTE_CASA_TAVRINOR_SUCCESS, { ...receipt, isEncashJourney, summary }),
    onError: showCasaError,
  }
  const booking = useOrderWithCode(createVM, handlers)
  const encashment = useOrder(encashVM, handlers)
  const confirm = () =>
    group
      ? encashment.send({ ...order, certificateStartNum: group.certificateStartNum })
      : booking.sendWithCode(order, { header: { headerText: text('heading') } })
  return (
    <ReviewPage
      summary={{ ...summary, caption: text('total') }}
      action={{ onPress: confirm, loading: encashment.waiting }}
    >
      <InfoMessageRow infoMessage={text('note')} />
    </ReviewPage>
  )
}
