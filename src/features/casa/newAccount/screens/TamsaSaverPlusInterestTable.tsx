import { TamsaRates } from '../components/RatesPage'

const TamsaSaverPlusInterestTable = () => (
  <TamsaRates
    texts="codes.casa.products.tamsaSaverPlusAccount.screen1.firstInterestTable"
    firstTab="tab1"
    tables={[
      {
        currency: 'AED',
        name: 'codes.casa.products.tamsaSaverPlusAccount.screen1.firstInterestTable.description',
        revised: 'codes.casa.products.tamsaSaverPlusAccount.screen1.firstInterestTable',
        earlier: 'codes.casa.products.tamsaSaverPlusAccount.screen1.firstInterestTable1',
        count: 7,
      },
      {
        currency: 'USD',
        name: 'codes.casa.products.tamsaSaverPlusAccount.screen1.secondInterestTable.description',
        revised: 'codes.casa.products.tamsaSaverPlusAccount.screen1.secondInterestTable',
        earlier: 'codes.casa.products.tamsaSaverPlusAccount.screen1.secondInterestTable1',
        count: 7,
      },
      {
        currency: 'GBP',
        name: 'codes.casa.products.tamsaSaverPlusAccount.screen1.thirdnterestTable.description',
        revised: 'codes.casa.products.tamsaSaverPlusAccount.screen1.thirdnterestTable',
        earlier: 'codes.casa.products.tamsaSaverPlusAccount.screen1.thirdnterestTable1',
        count: 2,
      },
    ]}
  />
)

export default TamsaSaverPlusInterestTable
