import '../../shared/texts'
import { MovablesItems } from '../components/MovablesItems'
import '../texts'

const HomeContentItemsScreen = () => <MovablesItems cover="HomeContent" />

export default HomeContentItemsScreen
