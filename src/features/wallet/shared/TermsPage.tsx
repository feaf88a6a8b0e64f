import { useTranslation } from 'react-i18next'
import { Loaded, MarkupText, Page, PageFooter } from '@/core/components'
import { useRead } from '@/core/state/useRead'
import '@/features/access/texts'
import { getVevoTnc } from '../sdk/requests'
import { VevoLogo } from './pictures'

type Props = { isForRegistration: boolean; waiting: boolean; onAccept: (version: string, refetch: () => void) => void }

export function TermsPage({ isForRegistration, waiting, onAccept }: Props) {
  const { t } = useTranslation()
  const tnc = useRead(getVevoTnc, isForRegistration)
  return (
    <Page title={t('Terms and Conditions')} isTextOnly>
      <Loaded state={tnc} failed={{ title: t('vevo.errors.tncError.title'), text: t('vevo.errors.tncError.message') }}>
        {({ content, version }) => (
          <>
            <MarkupText html={content ?? ''} />
            <PageFooter
              footer={<VevoLogo />}
              action={{
                label: t('vevo.registration.tnc.buttonText'),
                loading: waiting || tnc.loading,
                onPress: () => onAccept(version, tnc.retry),
              }}
            />
          </>
        )}
      </Loaded>
    </Page>
  )
}
