import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { AccountRow, ListRow, Loaded, Sheet } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import type { LoadedProps } from '@/core/components/lists/Loaded'
import { PayeeRow } from '../../beneficiary/components/PayeeRow'
import { isOwnAccount } from '../../moneyTransferConstants'
import type { Payee } from '../../types'

type Props = {
  title: string
  state: LoadedProps<Payee[]>['state']
  onSelect: (payee: Payee) => void
  /** Adds the row that leads to a new beneficiary. */
  onAdd?: () => void
  onDismiss: () => void
}

/** The customer's accounts, or the beneficiaries of one kind, to start a transfer with. */
export function AccountBeneficiaryPickerSheet({ title, state, onSelect, onAdd, onDismiss }: Props) {
  const { t } = useTranslation()
  const closing = (then: () => void) => () => {
    onDismiss()
    then()
  }
  const hasNoChoice = !onAdd && state.response?.length === 0
  return (
    <Sheet
      title={title}
      onDismiss={onDismiss}
      action={hasNoChoice ? { label: t('common.gotIt'), onPress: onDismiss } : undefined}
    >
      <View>
        <Loaded state={state} empty={t(onAdd ? 'sendMoney.addBeneficiary.noBene.title' : 'sendMoney.noOtherAccount')}>
          {(list) =>
            list.map((payee) => (
              <TransferAccountItem key={payee.id} payee={payee} onSelect={closing(() => onSelect(payee))} />
            ))
          }
        </Loaded>
        {onAdd && <ListRow icon={<PlusIcon />} title={t('sendMoney.addBeneficiary.title')} onPress={closing(onAdd)} />}
      </View>
    </Sheet>
  )
}

/** An account of the customer's own shows what it holds. */
function TransferAccountItem({ payee, onSelect }: { payee: Payee; onSelect: () => void }) {
  if (!isOwnAccount(payee)) return <PayeeRow payee={payee} onPress={onSelect} />
  const { nickname, accountNumber, availableBalance, currency } = payee
  return (
    <AccountRow
      name={nickname}
      identifier={accountNumber}
      amount={availableBalance}
      currency={currency}
      onSelect={onSelect}
    />
  )
}
