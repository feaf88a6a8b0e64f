import type { ScreenProps } from '@/core/navigation/screenProps'
import { backToOpener, Failed } from '../../shared/Outcome'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.cashback'

export default function CashbackFail({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
  return (
    <Failed
      title={text('errorRedeemTitle')}
      text={text('errorRedeemDesc')}
      secondary={{ label: text('errorRedeemMainBtn'), onPress: backToOpener }}
      action={{ label: text('errorRedeemSecBtn'), onPress: () => navigation.goBack() }}
    />
  )
}
