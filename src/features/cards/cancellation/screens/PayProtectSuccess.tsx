import { backToOpener, Done } from '../../shared/Outcome'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.maintainence.payProtectCancellation'

export default function PayProtectSuccess() {
  const text = useCardTexts(section)
  return (
    <Done
      title={text('success.heading')}
      text={text('success.desc')}
      action={{ label: text('backBtnText'), onPress: backToOpener }}
    />
  )
}
