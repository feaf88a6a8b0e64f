import '../../shared/texts'
import { MovablesItems } from '../components/MovablesItems'
import '../texts'

const PersonalBelongingItemsScreen = () => <MovablesItems cover="PersonalBelonging" />

export default PersonalBelongingItemsScreen
