import { ROUTE_LOANS_BUYOUT_ADD_DEBT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { BUYOUT_SOURCE } from '../../shared/loansEnums'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { DebtForm, Entered } from '../components/DebtForm'

export default function AddDebt({ route }: ScreenProps<typeof ROUTE_LOANS_BUYOUT_ADD_DEBT>) {
  const lt = useLoanTranslation()
  const save = ({ monthly, ...entered }: Entered) =>
    route.params.onAdd({
      ...entered,
      id: `added-${Date.now()}`,
      newDebt: true,
      settlementRequired: true,
      source: BUYOUT_SOURCE.CUSTOMER,
      dsrUtilizationOS: monthly,
      dsrUtilizationLimit: monthly,
    })
  return <DebtForm title={lt('buyOut.addEditDebt.add.title')} onSave={save} />
}
