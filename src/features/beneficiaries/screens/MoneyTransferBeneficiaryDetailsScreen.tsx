import type { ROUTE_MONEY_TRANSFER_BENEFICIARY_DETAILS_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { DetailBeneficiary } from '../components/DetailBeneficiary'

/** The same page, opened from another journey. Back returns to that. */
const MoneyTransferBeneficiaryDetailsScreen = ({
  route,
}: ScreenProps<typeof ROUTE_MONEY_TRANSFER_BENEFICIARY_DETAILS_SCREEN>) => (
  <DetailBeneficiary beneficiary={route.params.beneficiaryDetails} note={route.params.toastMessage} />
)

export default MoneyTransferBeneficiaryDetailsScreen
