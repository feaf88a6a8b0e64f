import { WealthInfoType } from '@/features/applicant/wealth/wealth'
import { ItemsPage } from '../components/ItemsPage'

const PropertyListScreen = () => <ItemsPage kind={WealthInfoType.REAL_ESTATE} />

export default PropertyListScreen
