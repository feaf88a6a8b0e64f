import { ROUTE_TRANSFERS_LANDING } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TransfersLanding } from '../components/TransfersLanding'

export default function TransfersLandingScreen({ route }: ScreenProps<typeof ROUTE_TRANSFERS_LANDING>) {
  return <TransfersLanding {...route.params} landing={ROUTE_TRANSFERS_LANDING} />
}
