import { TextPage } from '../components/TextPage'
import '../texts'

const PromiseToPurcashe = () => <TextPage name="promiseToPurchase" />

export default PromiseToPurcashe
