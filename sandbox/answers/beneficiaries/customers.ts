import { customers } from '../../answering'
import { DAY, ibanOf, withIbanCheck } from '../../bank/numbers'
import { addBeneficiary, beneficiariesOf, personAt } from './list'

customers.add(
  { userName: 'basma', name: 'Basma Nasser', note: 'Has beneficiaries who are active, cooling, inactive and a draft.' },
  (customer, bank) => {
    const now = bank.clock()
    const local = (name: string, number: string) => personAt('Gulf Pearl Bank', 'LOCAL', name, ibanOf(number, '971'))
    const abroad = personAt('Thameside Bank', 'INFT', 'Emma Clarke', withIbanCheck('GB', 'THMS40112755501234'))
    addBeneficiary(customer, abroad, now)
    addBeneficiary(customer, local('Hind Saleh', '5550001'), now)
    addBeneficiary(customer, { ...local('Dalia Karim', '5550002'), activeFrom: 'DRAFT' }, now - DAY)
    addBeneficiary(customer, { ...local('Ziad Haddad', '5550003'), activeFrom: 'INACTIVE' }, now - 700 * DAY)
  },
)

customers.add({ userName: 'nabil', name: 'Nabil Fares', note: 'Has no beneficiaries yet.' }, (customer) => {
  beneficiariesOf(customer).length = 0
})
