import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Permission } from '@/core/components'
import { ROUTE_CASA_CAMPAIGNS_MEGA } from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { useAppSelector } from '@/core/state/useAppSelector'
import { getPrizesImageUrl } from '../campaign'
import { PictureBanner } from './PictureBanner'
import type { HomeWidgetProps } from '../types'

/** The bank's prize campaign. */
export function MegaDashboardBanner({ navigation }: HomeWidgetProps) {
  const { t } = useTranslation()
  const segment = useAppSelector((state) => state.app.setup.userSegments)
  // Every call returns a new URL, so it is called once per visit.
  const [uri] = useState(() => getPrizesImageUrl(segment).dashboardBanner)
  return (
    <Permission restrictKeys={[ActionKeys.MEGA_BANNER_VIEW]}>
      <PictureBanner
        uri={uri}
        label={t('dashboard.banners.mega')}
        onPress={() => navigation.navigate(ROUTE_CASA_CAMPAIGNS_MEGA)}
      />
    </Permission>
  )
}
