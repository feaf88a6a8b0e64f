/*
 * Opens the shared items screen for the PersonalBelonging cover.
 */
import { MovablesItems } from '../components/MovablesItems'

const PersonalBelongingItemsScreen = () => <MovablesItems cover="PersonalBelonging" />

export default PersonalBelongingItemsScreen
