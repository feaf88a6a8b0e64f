/*
 * Opens the shared value screen for the PersonalBelonging cover.
 */
import { MovablesValue } from '../components/MovablesItems'

const PersonalBelongingsValueScreen = () => <MovablesValue cover="PersonalBelonging" />

export default PersonalBelongingsValueScreen
