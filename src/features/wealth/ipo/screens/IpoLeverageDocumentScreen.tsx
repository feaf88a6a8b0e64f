import { ROUTE_IPO_SUBSCRIPTION_REVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { IpoDocumentView } from '../components/IpoDocumentView'

const IpoLeverageDocumentScreen = ({ navigation }: ScreenProps) => (
  <IpoDocumentView handleNext={() => navigation.navigate(ROUTE_IPO_SUBSCRIPTION_REVIEW)} />
)

export default IpoLeverageDocumentScreen
