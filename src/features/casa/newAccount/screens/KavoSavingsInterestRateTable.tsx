import { RatesPage, revisedAndEarlier } from '../components/RatesPage'

const KavoSavingsInterestRateTable = () => (
  <RatesPage texts="codes.casa.products.kavoSavingsAccount.kavoLandingPage.interestTable" tabs={revisedAndEarlier(5)} />
)

export default KavoSavingsInterestRateTable
