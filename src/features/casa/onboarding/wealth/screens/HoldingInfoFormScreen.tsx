import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { ROUTE_CASA_ONBOARDING_SOW_BS_INFO_FORM } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AssetForm } from '@/features/applicant/wealth/forms'
import { WealthInfoType } from '@/features/applicant/wealth/wealth'
import { kindText } from '@/features/applicant/wealth/WealthItemsList'
import { useSowItems } from '../useSowItems'

/** Adds a business, or savings. */
export default function HoldingInfoFormScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_ONBOARDING_SOW_BS_INFO_FORM>) {
  const { t } = useTranslation()
  const { wealthItem: kind = WealthInfoType.BUSINESS_VALUE } = route.params
  const { add } = useSowItems()
  return (
    <Page title={t(kindText(kind, 'addMore'))}>
      <AssetForm
        typeLabel={
          kind === WealthInfoType.BUSINESS_VALUE
            ? t('codes.casa.onboarding.sourceOfWealth.businessName')
            : t('codes.casa.onboarding.sourceOfWealth.investmentName')
        }
        onSave={({ assetType: name, assetValue: value }) => {
          add(kind, { name, value })
          navigation.goBack()
        }}
      />
    </Page>
  )
}
