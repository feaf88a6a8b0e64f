import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { backToWallet } from '../../shared/backToWallet'

export default function VevoGenericErrorScreen() {
  const { t } = useTranslation()
  return (
    <ResultPage
      variant="warning"
      title={t('vevo.sdkErrors.genericVevoError.title')}
      text={t('vevo.sdkErrors.genericVevoError.message')}
      action={{ label: t('vevo.sdkErrors.genericVevoError.bottomCta'), onPress: backToWallet }}
    />
  )
}
