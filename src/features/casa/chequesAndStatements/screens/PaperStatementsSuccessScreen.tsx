import { OnItsWay } from '../components/OnItsWay'
import type { Booked } from '../routes'

type Props = { route: { params: Booked } }
const PaperStatementsSuccessScreen = ({ route }: Props) => (
  <OnItsWay texts="codes.casa.otherFeatures.paperStatement.success" route={route} />
)

export default PaperStatementsSuccessScreen
