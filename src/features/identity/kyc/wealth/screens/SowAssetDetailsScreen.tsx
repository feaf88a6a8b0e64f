import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { AssetForm } from '@/features/applicant/wealth/forms'
import { useSow } from '../useSow'

export default function SowAssetDetailsScreen() {
  const { t } = useTranslation()
  const { sow, save } = useSow()
  return (
    <Page title={t('codes.kyc.sow.assetDetailsInfo.title')}>
      <AssetForm initial={sow.OTHERS} onSave={(OTHERS) => save({ OTHERS })} />
    </Page>
  )
}
