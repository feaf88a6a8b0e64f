import { MovablesValue } from '../components/MovablesItems'

const HomeContentValueScreen = () => <MovablesValue cover="HomeContent" />

export default HomeContentValueScreen
