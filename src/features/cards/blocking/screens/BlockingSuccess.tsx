import { View } from 'react-native'
import { ListRow } from '@/core/components'
import { CardIcon, FlagIcon, GiftIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_HELP_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Done } from '../../shared/Outcome'

export default function BlockingSuccess({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.blocking.succesPage')
  return (
    <Done
      title={text('successTitle')}
      text={text('successDescription')}
      action={{ label: text('doneLabel'), onPress: backToDashboard }}
    >
      <View>
        <ListRow
          icon={<FlagIcon />}
          title={text('reportTitle')}
          text={text('reportDescription')}
          onPress={() => navigation.navigate(ROUTE_HELP_SCREEN)}
        />
        <ListRow icon={<GiftIcon />} title={text('giftItemTitle')} text={text('giftItemDescription')} />
        <ListRow icon={<CardIcon />} title={text('newNumberItemTitle')} text={text('newNumberItemDescription')} />
      </View>
    </Done>
  )
}
