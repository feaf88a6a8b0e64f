import { BottomNavs } from '@/core/navigation/bottomNavs'
import { TransfersLanding } from '../components/TransfersLanding'

const TransfersTab = () => <TransfersLanding landing={BottomNavs.Transfers} enableBack={false} />

export default TransfersTab
