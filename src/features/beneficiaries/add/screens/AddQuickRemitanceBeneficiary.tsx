import type { ROUTE_QR_BENE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TransferType } from '../../shared/vocabulary'
import { SearchAbroad } from '../components/SearchAbroad'

const AddQuickRemitanceBeneficiary = ({ route }: ScreenProps<typeof ROUTE_QR_BENE>) => (
  <SearchAbroad kind={TransferType.QUICK_REMIT} given={route.params?.selectedCountry} />
)

export default AddQuickRemitanceBeneficiary
