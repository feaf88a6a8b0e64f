import type { ROUTE_INTERNATIONAL_BENE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TransferType } from '../../shared/vocabulary'
import { SearchAbroad } from '../components/SearchAbroad'

const AddInternationalBeneficiary = ({ route }: ScreenProps<typeof ROUTE_INTERNATIONAL_BENE>) => (
  <SearchAbroad kind={TransferType.INTERNATIONAL} given={route.params?.selectedCountry} />
)

export default AddInternationalBeneficiary
