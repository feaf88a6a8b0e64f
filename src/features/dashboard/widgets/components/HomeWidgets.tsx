import { type ComponentType, type ReactNode, startTransition, useDeferredValue, useEffect, useState } from 'react'
import { View } from 'react-native'
import { WidgetBoundary } from '@/core/components/errors/boundaries'
import { Awaited, InTurn } from '@/core/components/loaders/InTurn'
import { preloadRoute } from '@/core/navigation/journeyScreens'
import { ROUTE_PRODUCT_INFO_VIEW } from '@/core/navigation/routeNames'
import { useAppSelector } from '@/core/state/useAppSelector'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { lazyComponent } from '@/core/utils/lazyComponent'
import { whenIdle } from '@/core/utils/whenIdle'
import { inCustomersOrder } from '../../customise/order'
import { Accounts } from './Accounts'
import { Cards } from './Cards'
import { CardsMarketingBanner } from './CardsMarketingBanner'
import { Deposits } from './Deposits'
import { DynamicDashboardBanner } from './DynamicDashboardBanner'
import { InsuranceOnboarding } from './InsuranceOnboarding'
import { Investment } from './Investment'
import { IpoSubscription } from './IpoSubscription'
import { Loans } from './Loans'
import { LocalEquities } from './LocalEquities'
import { MegaDashboardBanner } from './MegaDashboardBanner'
import { OrvanPoints } from './OrvanPoints'
import { OzaPimAccounts } from './OzaPimAccounts'
import { ProductLoading } from './ProductTileContainer'
import type { HomeWidgetProps } from '../types'
import { useAreAccountsLoaded } from '../useAreAccountsLoaded'
import { VelmoraTavrinor } from './VelmoraTavrinor'
import { WealthOnboarding } from './WealthOnboarding'
import '../texts'

const OzaBoostEntryPoint = lazyComponent(
  () => import('@/features/oza/boost/components/OzaBoostEntryPoint').then((module) => module.OzaBoostEntryPoint),
  Awaited,
  () => null,
)

type HomeWidget = { name: string; Widget: ComponentType<HomeWidgetProps> }

/** The widgets of the home, from top to bottom. A widget without content renders nothing. */
export const homeWidgetIndex: HomeWidget[] = [
  { name: 'Accounts', Widget: Accounts },
  { name: 'OzaPimAccounts', Widget: OzaPimAccounts },
  { name: 'Cards', Widget: Cards },
  { name: 'IpoSubscription', Widget: IpoSubscription },
  { name: 'MegaDashboardBanner', Widget: MegaDashboardBanner },
  { name: 'CardsMarketingBanner', Widget: CardsMarketingBanner },
  { name: 'DynamicDashboardBanner', Widget: DynamicDashboardBanner },
  { name: 'LocalEquities', Widget: LocalEquities },
  { name: 'Loans', Widget: Loans },
  { name: 'Investment', Widget: Investment },
  { name: 'OzaBoostBanner', Widget: OzaBoostEntryPoint },
  { name: 'Deposits', Widget: Deposits },
  { name: 'VelmoraTavrinor', Widget: VelmoraTavrinor },
  { name: 'InsuranceOnboarding', Widget: InsuranceOnboarding },
  { name: 'WealthOnboarding', Widget: WealthOnboarding },
  { name: 'OrvanPoints', Widget: OrvanPoints },
]

/** Other content of the page, which appears in order with the widgets. */
type Around = { above?: ReactNode; children?: ReactNode }

/** The number of widgets that fill a phone's screen. */
const IN_SIGHT = 3

/**
 * Renders the visible widgets first. The others follow one by one, after the response with the accounts. The caller
 * creates the elements, so that adding one doesn't render the others again.
 */
function InSightFirst({ above, widgets, children }: Around & { widgets: ReactNode[] }) {
  const [count, setCount] = useState(IN_SIGHT)
  // The accounts have priority.
  const areAccountsLoaded = useDeferredValue(useAreAccountsLoaded())
  useEffect(() => {
    if (areAccountsLoaded && count < widgets.length) startTransition(() => setCount(count + 1))
  }, [areAccountsLoaded, count, widgets.length])
  useEffect(() => {
    // On most visits, an account or a card is opened next.
    if (areAccountsLoaded) whenIdle().then(() => preloadRoute(ROUTE_PRODUCT_INFO_VIEW))
  }, [areAccountsLoaded])
  const isOrderLoading = useAppSelector(({ dashboard }) => dashboard.customize.personalized.isLoading)
  return (
    <InTurn meanwhile={<ProductLoading rows={IN_SIGHT} />}>
      {above}
      {widgets.slice(0, IN_SIGHT)}
      {/* Waits until the order of the other widgets is known. */}
      <View>{isOrderLoading && <Awaited />}</View>
      {widgets.slice(IN_SIGHT, count)}
      {count < widgets.length ? <Awaited /> : children}
    </InTurn>
  )
}

/** All widgets get the same props. They use the segment's colour unless the caller passes another. */
export function HomeWidgets({ above, children, ...given }: Omit<HomeWidgetProps, 'theme'> & Around) {
  const theme = useTheme()
  const chosen = useAppSelector(({ dashboard }) => dashboard.customize.personalized.widgets)
  const props = { themeColor: inkOf(theme, 'action'), ...given, theme }
  const widgets = inCustomersOrder(homeWidgetIndex, chosen).map(({ name, Widget }) => (
    <WidgetBoundary key={name}>
      <Widget {...props} />
    </WidgetBoundary>
  ))
  return (
    <InSightFirst above={above} widgets={widgets}>
      {children}
    </InSightFirst>
  )
}
