import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Page } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_CANCELLATION_FAIL,
  ROUTE_CARD_CANCELLATION_REASONS,
  ROUTE_CARD_CANCELLATION_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { OptionBoxes } from '../../shared/lists'
import { cancellation } from '../state'

export default function CardCancellationReasons({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_CANCELLATION_REASONS>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.cardCancellation')
  const { encryptedCardNumber: cardNumber, reasons } = route.params
  const [reason, setReason] = useState<number>()
  const { send, waiting } = useOrder(cancellation, {
    onSuccess: () => finishJourney(ROUTE_CARD_CANCELLATION_SUCCESS),
    onError: () => navigation.navigate(ROUTE_CARD_CANCELLATION_FAIL),
  })
  return (
    <Page
      title={text('screenTitle')}
      heading={text('reasons.reasonLabel')}
      action={{
        label: text('reasons.proceedBtnTxt'),
        testID: 'proceed-btnn',
        onPress: () => send({ cardNumber, reasonCode: String(reason) }),
        disabled: reason === undefined,
        loading: waiting,
      }}
    >
      <OptionBoxes
        options={reasons.map(({ id, label }) => ({
          id,
          label: t(`products.cards.cardCancellationReason.${label}`, { defaultValue: label }),
        }))}
        value={reason}
        onChange={setReason}
      />
      <InfoMessageRow infoMessage={text('reasons.warning')} />
    </Page>
  )
}
