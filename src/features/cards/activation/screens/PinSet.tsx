import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { ProductStatus } from '@/core/components/products/productTypes'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { useBlockLeaving } from '@/core/navigation/leaveGuard'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_ACTIVATION_FAIL,
  ROUTE_CARD_ACTIVATION_SUCCESS,
  ROUTE_CARD_PIN_SET,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { findReason } from '@/core/state/findReason'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { cards } from '@/features/products/holdings/state'
import { bodyOf } from '../../shared/card'
import { PinSetForm } from '../components/PinSetForm'
import { activation } from '../state'

export default function PinSet({ navigation, route }: ScreenProps<typeof ROUTE_CARD_PIN_SET>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.cardActivation.validateExpiry')
  const headerText = text('headerText')
  const { expiryMonth, expiryYear, ...card } = route.params
  const dispatch = useDispatch()
  const [isChecking, setIsChecking] = useState(false)
  // The customer doesn't know yet that the activation has failed.
  useBlockLeaving(isChecking)
  const { sendWithCode } = useOrderWithCode(activation, {
    onSuccess: () => finishJourney(ROUTE_CARD_ACTIVATION_SUCCESS, { isChildCard: card.isChildCard }),
    onError: async ({ errorCode }) => {
      // The card may have been activated on another phone.
      setIsChecking(true)
      const listed = await findReason(dispatch, cards, undefined)
      setIsChecking(false)
      const all = Object.values(listed?.products ?? {}).flat()
      const found = all.find(({ encryptedCardNumber }) => encryptedCardNumber === card.encryptedCardNumber)
      const isActive = found?.cardStatus === ProductStatus.ACTIVE
      navigation.navigate(ROUTE_CARD_ACTIVATION_FAIL, { errorCode: errorCode || '-1', isActive })
    },
  })
  return (
    <PinSetForm
      title={headerText}
      progress={2 / 3}
      loading={isChecking}
      handleSubmit={(pin) =>
        sendWithCode({ ...bodyOf(card), expiryMonth, expiryYear, pin }, { header: { headerText } })
      }
    />
  )
}
