import '../../shared/texts'
import { MovablesValue } from '../components/MovablesItems'
import '../texts'

const PersonalBelongingsValueScreen = () => <MovablesValue cover="PersonalBelonging" />

export default PersonalBelongingsValueScreen
