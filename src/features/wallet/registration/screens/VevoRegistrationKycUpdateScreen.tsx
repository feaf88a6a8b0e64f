import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { IdCardIcon } from '@/core/components/icons/drawings'
import { finishJourney } from '@/core/navigation/navigationService'
import { NAVIGATOR_KYC } from '@/core/navigation/routeNames'
import { backToWallet } from '../../shared/backToWallet'
import { WalletIllustration } from '../../shared/pictures'

export default function VevoRegistrationKycUpdateScreen() {
  const { t } = useTranslation()
  return (
    <ResultPage
      picture={<WalletIllustration sign={<IdCardIcon />} />}
      title={t('vevo.registration.kyc.title')}
      text={t('vevo.registration.kyc.message')}
      secondary={{ label: t('common.notNow'), onPress: backToWallet }}
      action={{
        label: t('vevo.registration.kyc.bottomCta'),
        onPress: () => finishJourney(NAVIGATOR_KYC),
      }}
    />
  )
}
