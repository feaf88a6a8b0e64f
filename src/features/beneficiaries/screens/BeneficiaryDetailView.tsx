import { DetailBeneficiary } from '../components/DetailBeneficiary'
import type { DetailParams } from '../routes'
import { backToList } from '../shared/ways'

/** Back always opens the list, however this page was opened. */
const BeneficiaryDetailView = ({ route }: { route: { params: DetailParams } }) => (
  <DetailBeneficiary {...route.params} handleLeft={backToList} />
)

export default BeneficiaryDetailView
