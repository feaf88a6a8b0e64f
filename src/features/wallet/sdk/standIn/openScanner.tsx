import { Page } from '@/core/components'
import { FullScreen } from '@/core/components/sheets/FullScreen'
import { prompt } from '@/core/components/sheets/Prompts'
import { translate } from '@/core/i18n/texts'
import '../../texts'
import { CodeReader } from './CodeReader'

/** Resolves to the text of a QR code. Empty for a picture without a code, undefined if the customer leaves. */
export const openScanner = () =>
  prompt<string>(({ visible, answer }) => (
    <FullScreen aria-label={translate('vevo.scanner.title')} visible={visible} onDismiss={() => answer()}>
      <Page title={translate('vevo.scanner.title')} intro={translate('vevo.scanner.hint')} onBack={() => answer()}>
        {visible && <CodeReader onRead={answer} />}
      </Page>
    </FullScreen>
  ))
