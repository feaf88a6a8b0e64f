import { CheckField, Page, SelectField, rules, useForm } from '@/core/components'
import { ROUTE_LOANS_BUYOUT_ADD_DEBT, ROUTE_LOANS_BUYOUT_EDIT_DEBT } from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { DirhamField } from '@/features/applicant/fields'
import { BankSelect, optionsOf } from '../../components/pickers'
import { amountOf } from '../../journey'
import { BUYOUT_SOURCE, LIABILITY_NAME, SETTLEMENT_STATUS } from '../../loansEnums'
import type { Liability } from '../../offer/types'
import { useLoanTranslation } from '../../useLoanTranslation'
import { isOwnRecord } from '../buyOut'

type Entered = Pick<Liability, 'name' | 'bankName' | 'osLoan' | 'settleId'> & { monthly: number }

function DebtForm({ title, debt, onSave }: { title: string; debt?: Liability; onSave: (entered: Entered) => void }) {
  const lt = useLoanTranslation()
  const navigation = useNavigation()
  const isAmount = (text: string) => !amountOf(text) && lt('labels.enterAmount')
  const form = useForm(
    {
      bank: debt?.bankName ? { name: debt.bankName, uaeftsCode: '' } : null,
      name: debt?.name ?? '',
      osLoan: String(debt?.osLoan ?? ''),
      monthly: String(debt?.dsrUtilizationOS ?? ''),
      isClosed: debt?.settleId === SETTLEMENT_STATUS.CLOSED,
    },
    { bank: rules.required(), name: rules.required(), osLoan: isAmount, monthly: isAmount },
  )
  const save = form.submit(({ bank, name, osLoan, monthly, isClosed }) => {
    const stays = debt && !debt.newDebt && debt.settleId !== SETTLEMENT_STATUS.SELECTED
    const whileOpen = stays ? SETTLEMENT_STATUS.NOT_SELECTED : SETTLEMENT_STATUS.SELECTED
    navigation.goBack()
    onSave({
      name,
      bankName: bank?.name,
      osLoan: amountOf(osLoan),
      monthly: amountOf(monthly),
      settleId: isClosed ? SETTLEMENT_STATUS.CLOSED : whileOpen,
    })
  })
  return (
    <Page title={title} action={{ label: lt('actions.save'), onPress: save }}>
      {!(debt && isOwnRecord(debt)) && <BankSelect {...form.choice('bank')} />}
      <SelectField
        label={lt('buyOut.addEditDebt.kind')}
        options={optionsOf<string>(lt, 'buyOut.kinds', Object.values(LIABILITY_NAME))}
        {...form.choice('name')}
      />
      <DirhamField label={lt('buyOut.addEditDebt.outstanding')} {...form.text('osLoan')} />
      <DirhamField label={lt('buyOut.addEditDebt.monthly')} {...form.text('monthly')} />
      {debt && <CheckField label={lt('buyOut.addEditDebt.closed')} {...form.choice('isClosed')} />}
    </Page>
  )
}

export function EditDebt({ route }: ScreenProps<typeof ROUTE_LOANS_BUYOUT_EDIT_DEBT>) {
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

export function AddDebt({ route }: ScreenProps<typeof ROUTE_LOANS_BUYOUT_ADD_DEBT>) {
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
