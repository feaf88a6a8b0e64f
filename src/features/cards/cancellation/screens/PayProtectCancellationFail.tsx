import { ContactUs } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_PAYPROTECT_CANCELLATION_FAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { backToOpener, Failed } from '../../shared/Outcome'

export default function PayProtectCancellationFail({ route }: ScreenProps<typeof ROUTE_PAYPROTECT_CANCELLATION_FAIL>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.payProtectCancellation')
  const { productName } = route.params
  return (
    <Failed
      title={productName ? text('error.cancelFailureHeading', { productName }) : text('error.heading')}
      text={text(productName ? 'error.cancelFailureSubHeading' : 'error.subHeading')}
      action={{ label: text('backBtnText'), onPress: backToOpener }}
    >
      <ContactUs />
    </Failed>
  )
}
