import { BottomNavs } from '@/core/navigation/bottomNavs'
import { Landing } from '../components/Landing'
import '../texts'

const TransfersTab = () => <Landing landing={BottomNavs.Transfers} enableBack={false} />

export default TransfersTab
