import { Page } from '@/core/components'
import { FullScreen } from '@/core/components/sheets/FullScreen'
import { prompt } from '@/core/components/sheets/Prompts'
import { translate } from '@/core/i18n/texts'
import '../../texts'
import { CodeReader } from './CodeReader'

/** Gives the text of a code; an empty one for a picture that holds none, and nothing when the customer leaves. */
export const openScanner = () =>
  prompt<string>(({ visible, answer }) => (
    <FullScreen aria-label={translate('vevo.scanner.title')} visible={visible} onDismiss={() => answer()}>
      <Page title={translate('vevo.scanner.title')} intro={translate('vevo.scanner.hint')} onBack={() => answer()}>
        {visible && <CodeReader onRead={answer} />}
      </Page>
    </FullScreen>
  ))
