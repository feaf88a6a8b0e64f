import { useTranslation } from 'react-i18next'
import { AccountRow } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import { PickSheet, type PickListProps } from '@/core/lists/PickList'
import { getCountryName, searchedNamesOf } from '@/core/utils/countries'
import { PayeeRow } from '../../beneficiary/components/PayeeRow'
import { accountOfPayee, nameOfPayee } from '../../beneficiary/filters'
import { isOwnAccount } from '../../moneyTransferConstants'
import type { Payee } from '../../types'

type Props = Pick<PickListProps<Payee>, 'items' | 'state'> & {
  title: string
  onSelect: (payee: Payee) => void
  /** Shows the button for adding a beneficiary. */
  onAdd?: () => void
  onDismiss: () => void
}

/** The customer's accounts, or the beneficiaries of one kind, for starting a transfer. */
export function AccountBeneficiaryPickerSheet({ title, items, state, onSelect, onAdd, onDismiss }: Props) {
  const { t } = useTranslation()
  const add = onAdd && {
    label: t('sendMoney.addBeneficiary.title'),
    icon: <PlusIcon />,
    transparent: true,
    onPress: () => {
      onDismiss()
      onAdd()
    },
  }
  const hasNoChoice = !onAdd && items?.length === 0
  return (
    <PickSheet
      title={title}
      items={items}
      state={state}
      titleOf={nameOfPayee}
      textOf={accountOfPayee}
      keywordsOf={({ fullName = '', bankCountryISO }) => [
        fullName,
        getCountryName(bankCountryISO) ?? '',
        ...searchedNamesOf(bankCountryISO),
      ]}
      rowOf={(payee, choose) => <TransferAccountItem payee={payee} onSelect={choose} />}
      empty={t(onAdd ? 'sendMoney.addBeneficiary.noBene.title' : 'sendMoney.noOtherAccount')}
      onChange={(payee) => {
        onDismiss()
        onSelect(payee)
      }}
      onDismiss={onDismiss}
      action={add ?? (hasNoChoice && { label: t('common.gotIt'), onPress: onDismiss })}
    />
  )
}

/** The customer's own account also shows its balance. */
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
