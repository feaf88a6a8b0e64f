import { BottomNavs } from '@/core/navigation/bottomNavs'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TransfersLanding } from '../components/TransfersLanding'

export default function TransfersTab({ route }: ScreenProps<typeof BottomNavs.Transfers>) {
  return <TransfersLanding landing={BottomNavs.Transfers} enableBack={false} wanted={route.params?.queryParams?.type} />
}
