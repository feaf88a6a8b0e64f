import '../../shared/texts'
import { FIRST, TamsaRates } from '../components/RatesPage'
import '../texts'

const TamsaSaverPlusInterestTable = () => (
  <TamsaRates
    texts="tamsaSaverPlusAccount.screen1"
    firstTab="tab1"
    endings={['', '1']}
    tables={[
      ['AED', FIRST, `${FIRST}.description`, 7],
      ['USD', 'secondInterestTable', 'secondInterestTable.description', 7],
      ['GBP', 'thirdnterestTable', 'thirdnterestTable.description', 2],
    ]}
  />
)

export default TamsaSaverPlusInterestTable
