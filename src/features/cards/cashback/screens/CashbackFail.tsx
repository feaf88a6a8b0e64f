import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { backToOpener, Failed } from '../../shared/Outcome'

export default function CashbackFail({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.cashback')
  return (
    <Failed
      title={text('errorRedeemTitle')}
      text={text('errorRedeemDesc')}
      secondary={{ label: text('errorRedeemMainBtn'), onPress: backToOpener }}
      action={{ label: text('errorRedeemSecBtn'), onPress: () => navigation.goBack() }}
    />
  )
}
