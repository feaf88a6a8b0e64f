import { OnItsWay } from '../components/OnItsWay'
import type { Booked } from '../routes'
import '../texts'

type Props = { route: { params: Booked } }
const PaperStatementsSuccessScreen = ({ route }: Props) => <OnItsWay texts="paperStatement" route={route} />

export default PaperStatementsSuccessScreen
