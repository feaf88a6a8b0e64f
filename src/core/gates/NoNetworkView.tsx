import { useTranslation } from 'react-i18next'
import { StatusBar } from 'react-native'
import { OfflineIllustration } from '@/core/components/messages/illustrations'
import { MessagePage } from '@/core/components/messages/MessagePage'
import { CoverPage } from './CoverPage'

/** The offline page, with a button that checks the connection. */
export function NoNetworkView({ onRetryCallback }: { onRetryCallback: () => void }) {
  const { t } = useTranslation()
  return (
    <CoverPage>
      <StatusBar barStyle="dark-content" />
      <MessagePage
        mark={<OfflineIllustration width={260} />}
        title={t('networkInfo.title')}
        text={t('networkInfo.desc')}
        actions={[{ label: t('networkInfo.refresh'), onPress: onRetryCallback }]}
      />
    </CoverPage>
  )
}
