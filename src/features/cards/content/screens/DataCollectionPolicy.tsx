import { TextPage } from '../components/TextPage'
import '../texts'

const DataCollectionPolicy = () => <TextPage name="dataCollection" />

export default DataCollectionPolicy
