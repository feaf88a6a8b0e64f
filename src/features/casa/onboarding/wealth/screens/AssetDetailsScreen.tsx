import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AssetForm } from '@/features/applicant/wealth/forms'
import { WealthInfoType } from '@/features/applicant/wealth/wealth'
import type { WealthKind } from '../state'
import { useSowItems } from '../useSowItems'

export default function AssetDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { details, change } = useSowItems()
  const save = (asset: WealthKind) => {
    change(WealthInfoType.OTHERS, asset)
    navigation.goBack()
  }
  return (
    <Page title={t('codes.casa.onboarding.assetDetailsInfo.title')}>
      <AssetForm initial={details.OTHERS} onSave={save} />
    </Page>
  )
}
