import { oneTable, RatesPage } from '../components/RatesPage'

const VantaMultiplierInterestTable = () => (
  <RatesPage texts="codes.casa.products.vantaMultiplierAccount.screen1.interestTable" tabs={oneTable(4)} />
)

export default VantaMultiplierInterestTable
