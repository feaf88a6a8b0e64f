import { Link, Sheet, Text } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { openUrl } from '@/core/platform/openUrl'
import { sitePage } from '../../shared/termsLinks'
import '../texts'

export const profitRatesUrl = () => sitePage('islamic/profit-rates.pdf')

type Props = { visible: boolean; onClick: () => void; onDismiss: () => void }

export function IslamicProfitPayoutModal({ visible, onClick, onDismiss }: Props) {
  const text = useTexts('codes.casa.products.islamicAccounts.common.profitPayoutModal')
  return (
    <Sheet
      visible={visible}
      onDismiss={onDismiss}
      title={text('header')}
      action={{ label: text('acceptButtonLabel'), onPress: onClick }}
      secondary={{ label: text('declineButtonLabel'), onPress: onDismiss }}
    >
      <Text heighted>{text('islamicModalText')}</Text>
      <Text heighted>{text('islamicModalText1')}</Text>
      <Link text={text('islamicModalText2')} onPress={() => openUrl(profitRatesUrl())} />
      <Text heighted>{text('islamicModalText3')}</Text>
      <Link text={text('islamicModalText4')} onPress={() => openUrl(sitePage('islamic/weightages.pdf'))} />
      <Text heighted>{text('islamicModalText5')}</Text>
    </Sheet>
  )
}
