import { ROUTE_LOANS_BUYOUT_EDIT_DEBT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { DebtForm, Entered } from '../components/DebtForm'

export default function EditDebt({ route }: ScreenProps<typeof ROUTE_LOANS_BUYOUT_EDIT_DEBT>) {
  const lt = useLoanTranslation()
  const { editLiabilityValues: debt, onEdit } = route.params
  const save = ({ monthly, ...entered }: Entered) =>
    onEdit({
      ...entered,
      edited: true,
      dsrUtilizationOS: monthly,
      dsrUtilizationLimit: Math.max(monthly, debt.dsrUtilizationLimit),
    })
  return <DebtForm title={lt('buyOut.addEditDebt.edit.title')} debt={debt} onSave={save} />
}
