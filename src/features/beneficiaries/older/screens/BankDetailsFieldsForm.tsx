import { ROUTE_ADD_ACCOUNT_DETAILS, ROUTE_CONFIRM_BANK_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { BankStep } from '../../add/components/BankStep'

export default function BankDetailsFieldsForm({ navigation, route }: ScreenProps<typeof ROUTE_CONFIRM_BANK_DETAILS>) {
  const { selectedCurrency, ...found } = route.params
  return (
    <BankStep
      {...found}
      completesBranch
      onConfirm={(step) => navigation.navigate(ROUTE_ADD_ACCOUNT_DETAILS, { ...step, selectedCurrency })}
    />
  )
}
