import { OnItsWay } from '../components/OnItsWay'
import type { Booked } from '../routes'

type Props = { route: { params: Booked } }

const ChequeBookSuccessScreen = ({ route }: Props) => (
  <OnItsWay texts="codes.casa.otherFeatures.chequebook.success" route={route} />
)

export default ChequeBookSuccessScreen
