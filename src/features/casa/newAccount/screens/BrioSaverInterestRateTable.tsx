import { oneTable, RatesPage } from '../components/RatesPage'

const BrioSaverInterestRateTable = () => (
  <RatesPage texts="codes.casa.products.brioSaverAccount.screen1.interestTable" tabs={oneTable(5)} />
)

export default BrioSaverInterestRateTable
