import { MovablesItems } from '../components/MovablesItems'

const HomeContentItemsScreen = () => <MovablesItems cover="HomeContent" />

export default HomeContentItemsScreen
