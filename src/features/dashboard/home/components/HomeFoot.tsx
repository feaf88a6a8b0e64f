import { useTranslation } from 'react-i18next'
import { Link, Spacer } from '@/core/components'
import { NAVIGATOR_REGISTER_WATCH_STACK, ROUTE_DASHBOARD_CUSTOMIZE } from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import { WatchWidget } from '@/features/profile/watch/components/WatchWidget'
import { LastLogin } from './WelcomePanel'
import '../../customise/texts'

/** The content below the widgets. */
export function HomeFoot({ navigation }: { navigation: Navigate }) {
  const { t } = useTranslation()
  return (
    <>
      <WatchWidget onPress={() => navigation.navigate(NAVIGATOR_REGISTER_WATCH_STACK)} />
      <Link
        center
        text={t('dashboard.customizeDashboard.title')}
        onPress={() => navigation.navigate(ROUTE_DASHBOARD_CUSTOMIZE)}
      />
      <Spacer size="md" />
      <LastLogin />
    </>
  )
}
