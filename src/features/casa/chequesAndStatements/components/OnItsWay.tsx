import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { DeliveryAddressCard } from '../../shared/cards'
import type { Booked } from '../routes'

type Props = { route: { params: Booked } }

export function OnItsWay({
  texts,
  route,
}: Props & { texts: `codes.casa.otherFeatures.${'chequebook' | 'paperStatement'}.success` }) {
  const text = useTexts(texts)
  const { transactionRefNo, deliveryDate, ...contact } = route.params.bookingDetails ?? {}
  return (
    <ReceiptPage
      title={text('title')}
      text={deliveryDate && `${text('message1')}${deliveryDate}${text('message2')}`}
      reference={transactionRefNo}
      referenceLabel={text('referenceNo')}
      doneLabel={text('backToDashboard')}
      onDone={backToDashboard}
    >
      <DeliveryAddressCard {...contact} />
    </ReceiptPage>
  )
}
