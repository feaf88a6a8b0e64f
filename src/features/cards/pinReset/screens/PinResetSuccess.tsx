import { backToOpener, Done } from '../../shared/Outcome'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.maintainence.pinReset'

export default function PinResetSuccess() {
  const text = useCardTexts(section)
  return (
    <Done
      title={text('successTitle')}
      text={text('sucessSubTitle')}
      action={{ label: text('sucessBtn'), onPress: backToOpener }}
    />
  )
}
