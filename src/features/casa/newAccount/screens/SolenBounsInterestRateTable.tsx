import { RatesPage, revisedAndEarlier } from '../components/RatesPage'

const SolenBounsInterestRateTable = () => (
  <RatesPage texts="codes.casa.products.solenBounsAccount.screen1.interestTable" tabs={revisedAndEarlier(3)} />
)

export default SolenBounsInterestRateTable
