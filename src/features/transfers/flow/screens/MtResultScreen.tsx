import { BottomNavs } from '@/core/navigation/bottomNavs'
import { finishJourneyAt } from '@/core/navigation/navigationService'
import type { ROUTE_MT_RESULT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TransferResultContent } from '../components/TransferResultContent'

export default function MtResultScreen({ route }: ScreenProps<typeof ROUTE_MT_RESULT>) {
  const { landing = BottomNavs.Transfers, ...result } = route.params ?? {}
  return <TransferResultContent {...result} backToTransfers={() => finishJourneyAt(landing)} />
}
