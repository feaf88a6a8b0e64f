import '../../shared/texts'
import { FIRST, TamsaRates } from '../components/RatesPage'
import '../texts'

const TamsaSaverInterestTable = () => (
  <TamsaRates
    texts="tamsaSaverAccount.screen1"
    firstTab="tabOption1"
    endings={['Revised', '']}
    tables={[
      ['AED', FIRST, `${FIRST}.description`, 7],
      ['USD', 'secondInterestTable', `${FIRST}.description2`, 7],
    ]}
  />
)

export default TamsaSaverInterestTable
