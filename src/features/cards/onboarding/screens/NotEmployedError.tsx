import { Stopped } from '../components/outcomes'
import '../texts'

const NotEmployedError = () => <Stopped contact name="notEmployed" />

export default NotEmployedError
