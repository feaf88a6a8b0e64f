import { TextPage } from '../components/TextPage'

const DataCollectionPolicy = () => <TextPage name="dataCollection" />

export default DataCollectionPolicy
