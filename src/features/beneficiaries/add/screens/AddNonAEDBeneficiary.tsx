import { useUaeRules } from '../../bankSearch/useUaeRules'
import { TransferType } from '../../shared/vocabulary'
import { BankSearchStep } from '../components/BankSearchStep'
import { showBank } from '../components/SearchAbroad'

const AddNonAEDBeneficiary = () => (
  <BankSearchStep kind={TransferType.NON_AED_LOCAL} selectedCountry={useUaeRules()} onFound={showBank} />
)

export default AddNonAEDBeneficiary
