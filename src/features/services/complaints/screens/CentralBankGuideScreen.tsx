import { useTranslation } from 'react-i18next'
import { buildConfig } from '@/core/config/buildConfig'
import { SavablePdfPage } from '@/features/profile/docVault/components/SavablePdfPage'

export default function CentralBankGuideScreen() {
  const { t } = useTranslation()
  const url = buildConfig.CENTRAL_BANK_GUIDE_URL
  return <SavablePdfPage title={t('global.contactForm.guideTitle')} name="Central-Bank-Guide" pdf={{ url }} />
}
