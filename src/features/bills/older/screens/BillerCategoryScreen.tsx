import { useTranslation } from 'react-i18next'
import { ListPage, ListRow } from '@/core/components'
import type { ROUTE_ADD_BENEFICIARY_VIA_CATEGORY_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { utilities } from '../../billerCodes'
import { billerName } from '../../billerKits'
import { handleNavigation } from '../../handOver'
import { getIconInfo } from '../../imageMap'

/** The services of a category. Without one, the utilities. */
export default function BillerCategoryScreen({ route }: ScreenProps<typeof ROUTE_ADD_BENEFICIARY_VIA_CATEGORY_SCREEN>) {
  const { t } = useTranslation()
  const items: { actionLabel: string; serviceType?: string }[] = route.params.item?.items ?? utilities
  return (
    <ListPage
      title={t('addBeneficiaryViaCategory.categories')}
      heading={t('addBeneficiaryViaCategory.service')}
      state={{ response: items }}
      items={items}
      row={({ actionLabel, serviceType = actionLabel }) => (
        <ListRow
          left={getIconInfo(serviceType)}
          title={billerName(t, serviceType, actionLabel)}
          onPress={() => handleNavigation(serviceType)}
        />
      )}
    />
  )
}
