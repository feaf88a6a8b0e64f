import { useTranslation } from 'react-i18next'
import { useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { Button, Permission } from '@/core/components'
import { NAVIGATOR_IPO_SUBSCRIPTION } from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { isOzaApplication } from '@/core/utils/segments'
import { isIslamic, pictureUrl } from './campaign'
import { PictureBanner } from './PictureBanner'
import type { HomeWidgetProps } from './types'

/** The company whose shares are on offer. */
const CURRENT_IPO = 'EMPOWER'

const ipoBanner = (segment: string) =>
  pictureUrl(
    `wealth/mobile/ipo/${CURRENT_IPO}/ipo-banner${isOzaApplication() ? '-oza' : isIslamic(segment) ? '-sufra' : ''}.png`,
  )

export function IpoSubscription({ navigation }: HomeWidgetProps) {
  const { t } = useTranslation()
  const segment = useSelector((state: RootState) => state.app.setup.userSegments)
  const open = () => navigation.navigate(NAVIGATOR_IPO_SUBSCRIPTION)
  const label = t('products.ipoSubscription.ctaTitle')
  return (
    <Permission restrictKeys={[ActionKeys.IPO_SUBSCRIPTION_VIEW]}>
      <PictureBanner testID="StaticInvestmentTile" uri={ipoBanner(segment)} label={label} onPress={open}>
        <Button small size="xs" onPress={open}>
          {label}
        </Button>
      </PictureBanner>
    </Permission>
  )
}
