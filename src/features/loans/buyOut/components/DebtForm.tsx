import { CheckField, Page, rules, SelectField, useForm } from '@/core/components'
import { useNavigation } from '@/core/navigation/screenProps'
import { DirhamField } from '@/features/applicant/fields'
import type { Liability } from '../../offer/types'
import { amountOf } from '../../shared/journey'
import { LIABILITY_NAME, SETTLEMENT_STATUS } from '../../shared/loansEnums'
import { BankSelect, optionsOf } from '../../shared/pickers'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { isOwnRecord } from '../buyOut'

export type Entered = Pick<Liability, 'name' | 'bankName' | 'osLoan' | 'settleId'> & { monthly: number }

export function DebtForm({
  title,
  debt,
  onSave,
}: {
  title: string
  debt?: Liability
  onSave: (entered: Entered) => void
}) {
  const lt = useLoanTranslation()
  const navigation = useNavigation()
  const isAmount = (text: string, { isClosed }: { isClosed: boolean }) =>
    !isClosed && !amountOf(text) && lt('labels.enterAmount')
  const form = useForm(
    {
      bank: debt?.bankName ? { name: debt.bankName, uaeftsCode: '' } : null,
      name: debt?.name ?? '',
      osLoan: String(debt?.osLoan ?? ''),
      monthly: String(debt?.dsrUtilizationOS ?? ''),
      isClosed: debt?.settleId === SETTLEMENT_STATUS.CLOSED,
    },
    { bank: rules.required(), name: rules.required(), osLoan: isAmount, monthly: isAmount },
    { keeps: false },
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
        options={optionsOf(lt, 'buyOut.kinds', Object.values(LIABILITY_NAME))}
        {...form.choice('name')}
      />
      <DirhamField label={lt('buyOut.addEditDebt.outstanding')} {...form.text('osLoan')} />
      <DirhamField label={lt('buyOut.addEditDebt.monthly')} {...form.text('monthly')} />
      {debt && <CheckField label={lt('buyOut.addEditDebt.closed')} {...form.choice('isClosed')} />}
    </Page>
  )
}
