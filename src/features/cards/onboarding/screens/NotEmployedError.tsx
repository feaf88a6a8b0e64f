import { Stopped } from '../components/outcomes'

const NotEmployedError = () => <Stopped contact name="notEmployed" />

export default NotEmployedError
