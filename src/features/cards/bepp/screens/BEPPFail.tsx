import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CARD_BEPP_TRANSACTION_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Failed } from '../../shared/Outcome'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.bepp'

export default function BEPPFail({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
  return (
    <Failed
      title={text('failTitle')}
      text={text('failDesc')}
      secondary={{ label: text('failMainBtn'), onPress: backToDashboard }}
      action={{
        label: text('failSecondaryBtn'),
        onPress: () => navigation.navigate(ROUTE_CARD_BEPP_TRANSACTION_DETAILS),
      }}
    />
  )
}
