import { ContactUs } from '@/core/components'
import { ROUTE_PAYPROTECT_CANCELLATION_FAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { backToOpener, Failed } from '../../shared/Outcome'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.maintainence.payProtectCancellation'

export default function PayProtectError({ route }: ScreenProps<typeof ROUTE_PAYPROTECT_CANCELLATION_FAIL>) {
  const text = useCardTexts(section)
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
