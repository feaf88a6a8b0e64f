import { TextPage } from '../components/TextPage'

const PromiseToPurcashe = () => <TextPage texts="productCreditCard.cardOnboarding.promiseToPurchase" />

export default PromiseToPurcashe
