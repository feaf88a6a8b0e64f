import { TamsaRates } from '../components/RatesPage'

const TamsaSaverInterestTable = () => (
  <TamsaRates
    texts="codes.casa.products.tamsaSaverAccount.screen1.firstInterestTable"
    firstTab="tabOption1"
    tables={[
      {
        currency: 'AED',
        name: 'codes.casa.products.tamsaSaverAccount.screen1.firstInterestTable.description',
        revised: 'codes.casa.products.tamsaSaverAccount.screen1.firstInterestTableRevised',
        earlier: 'codes.casa.products.tamsaSaverAccount.screen1.firstInterestTable',
        count: 7,
      },
      {
        currency: 'USD',
        name: 'codes.casa.products.tamsaSaverAccount.screen1.firstInterestTable.description2',
        revised: 'codes.casa.products.tamsaSaverAccount.screen1.secondInterestTableRevised',
        earlier: 'codes.casa.products.tamsaSaverAccount.screen1.secondInterestTable',
        count: 7,
      },
    ]}
  />
)

export default TamsaSaverInterestTable
