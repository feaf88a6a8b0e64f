import { View } from 'react-native'
import { ListRow } from '@/core/components'
import { CardIcon, GiftIcon } from '@/core/components/icons/drawings'
import { backToDashboard } from '@/core/navigation/navigationService'
import { Done } from '../../shared/Outcome'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.maintainence.blocking'

export default function BlockingSuccess() {
  const text = useCardTexts(`${section}.succesPage`)
  return (
    <Done
      title={text('successTitle')}
      text={text('successDescription')}
      action={{ label: text('doneLabel'), onPress: backToDashboard }}
    >
      <View>
        <ListRow icon={<GiftIcon />} title={text('giftItemTitle')} text={text('giftItemDescription')} />
        <ListRow icon={<CardIcon />} title={text('newNumberItemTitle')} text={text('newNumberItemDescription')} />
      </View>
    </Done>
  )
}
