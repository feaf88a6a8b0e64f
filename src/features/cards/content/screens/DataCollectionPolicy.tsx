import { TextPage } from '../components/TextPage'

const DataCollectionPolicy = () => <TextPage texts="productCreditCard.cardOnboarding.dataCollection" />

export default DataCollectionPolicy
