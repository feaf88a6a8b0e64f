import { ROUTE_CASA_ONBOARDING_ADD_MULTIPLE_SOW_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { WealthInfoType } from '@/features/applicant/wealth/wealth'
import { ItemsPage } from '../components/ItemsPage'

const AddMultipleSowScreen = ({ route }: ScreenProps<typeof ROUTE_CASA_ONBOARDING_ADD_MULTIPLE_SOW_SCREEN>) => (
  <ItemsPage kind={route.params.wealthItem ?? WealthInfoType.REAL_ESTATE} />
)

export default AddMultipleSowScreen
