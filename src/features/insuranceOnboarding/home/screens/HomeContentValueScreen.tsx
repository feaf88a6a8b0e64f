import '../../shared/texts'
import { MovablesValue } from '../components/MovablesItems'
import '../texts'

const HomeContentValueScreen = () => <MovablesValue cover="HomeContent" />

export default HomeContentValueScreen
