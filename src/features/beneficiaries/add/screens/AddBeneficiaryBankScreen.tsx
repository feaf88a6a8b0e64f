import type { Navigation } from '@/core/navigation/screenProps'
import { BankStep } from '../components/BankStep'
import { type BankStepParams, kinds } from '../kinds'

type Props = { navigation: Navigation; route: { params: BankStepParams } }

export default function AddBeneficiaryBankScreen({ navigation, route }: Props) {
  return <BankStep {...route.params} onConfirm={(step) => navigation.navigate(kinds[step.kind].form, step)} />
}
