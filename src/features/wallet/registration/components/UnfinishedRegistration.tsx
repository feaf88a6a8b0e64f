import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { LinkIcon } from '@/core/components/icons/drawings'
import { useRead } from '@/core/state/useRead'
import { getVevoWalletProfile } from '../../sdk/requests'
import { WalletIllustration } from '../../shared/pictures'
import { StartUpError } from '../../start/pages'
import { useSaveRegistration } from '../useSaveRegistration'

/**
 * For a wallet that exists at the provider but isn't stored at the bank. The provider would refuse to create it again.
 */
export function UnfinishedRegistration() {
  const { t } = useTranslation()
  const { response: profile, loading, error, retry } = useRead(getVevoWalletProfile)
  const { save, waiting } = useSaveRegistration()
  const mobile = profile?.mobileNumberInfo?.mobileNumber
  // The bank's record needs the number.
  if (error || (profile && !mobile)) return <StartUpError onRetry={retry} />
  return (
    <ResultPage
      picture={<WalletIllustration sign={<LinkIcon />} />}
      title={t('vevo.registration.unfinished.title')}
      text={t('vevo.registration.unfinished.message')}
      action={{
        label: t('vevo.registration.unfinished.bottomCta'),
        loading: loading || waiting,
        onPress: () => profile && mobile && save(profile.walletId, mobile),
      }}
    />
  )
}
