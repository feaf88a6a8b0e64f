/*
 * Explains to Islamic customers how profit is paid, with links to the rates and weightages that
 * open outside the app. It keeps no state: the caller decides when it is visible and what
 * accepting leads to.
 */
import { Link, Sheet, Text } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { openOutside } from '@/core/platform/openOutside'
import { pageUrl } from '@/core/utils/pageUrl'

/**
 * Also the fallback in ProductLanding for products that pass no `rates` screen.
 */
export const profitRatesUrl = () => pageUrl('PROFIT_RATES_URL')

/**
 * `onClick` means accepted. `onDismiss` serves both the decline button and closing the sheet, so
 * it must not continue the journey.
 */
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
      <Link text={text('islamicModalText2')} onPress={() => openOutside(profitRatesUrl())} />
      <Text heighted>{text('islamicModalText3')}</Text>
      <Link text={text('islamicModalText4')} onPress={() => openOutside(pageUrl('PROFIT_WEIGHTAGES_URL'))} />
      <Text heighted>{text('islamicModalText5')}</Text>
    </Sheet>
  )
}
