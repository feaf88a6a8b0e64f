import type { ROUTE_INVESTMENT_GOLD_DASHBOARD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { MetalDashboard } from '../components/MetalDashboard'
import { PRODUCT_TYPE } from '../investmentConstants'

type Props = ScreenProps<typeof ROUTE_INVESTMENT_GOLD_DASHBOARD>

const GoldDashboardScreen = (props: Props) => <MetalDashboard id={PRODUCT_TYPE.GOLD} {...props} />

export default GoldDashboardScreen
