import { useTranslation } from 'react-i18next'
import { ListPage } from '@/core/components'
import { ROUTE_REWARDS_FEATURE_LIST_PAGE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { usePartners } from '../../shared/content'
import { OrvanaHeader, usePoints } from '../components/OrvanaHeader'
import { PartnerRow } from '../components/PartnerRow'

export default function RewardsFeatureList({ route }: ScreenProps<typeof ROUTE_REWARDS_FEATURE_LIST_PAGE>) {
  const { t } = useTranslation()
  const partners = usePartners()
  const summary = usePoints(route.params).response ?? route.params
  return (
    <ListPage
      cards
      title={t('productRewards.rewardPage.allPartners')}
      state={partners}
      row={(partner) => (
        <PartnerRow
          partner={partner}
          orvanPoints={summary.orvanPoints}
          describe={(units) => `${units} ${partner.conversionMerchantCurrency}`}
        />
      )}
    >
      <OrvanaHeader {...summary} />
    </ListPage>
  )
}
