import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { backToOpener, Done } from '../../shared/Outcome'

export default function PayProtectCancellationSuccess() {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.payProtectCancellation')
  return (
    <Done
      title={text('success.heading')}
      text={text('success.desc')}
      action={{ label: text('backBtnText'), onPress: backToOpener }}
    />
  )
}
