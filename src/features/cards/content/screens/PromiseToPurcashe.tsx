import { TextPage } from '../components/TextPage'

const PromiseToPurcashe = () => <TextPage name="promiseToPurchase" />

export default PromiseToPurcashe
