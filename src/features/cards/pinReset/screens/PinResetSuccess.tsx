import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { backToOpener, Done } from '../../shared/Outcome'

export default function PinResetSuccess() {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.pinReset')
  return (
    <Done
      title={text('successTitle')}
      text={text('sucessSubTitle')}
      action={{ label: text('sucessBtn'), onPress: backToOpener }}
    />
  )
}
