import { DetailBeneficiary } from '../components/DetailBeneficiary'
import type { DetailParams } from '../routes'
import { backToList } from '../shared/ways'

/** However it was reached, it leads back to the list. */
const BeneficiaryDetailView = ({ route }: { route: { params: DetailParams } }) => (
  <DetailBeneficiary {...route.params} handleLeft={backToList} />
)

export default BeneficiaryDetailView
