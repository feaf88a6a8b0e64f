import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { Section, successFloatingMessage } from '@/core/components'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import {
  ROUTE_LOANS_BUYOUT_ADD_DEBT,
  ROUTE_LOANS_BUYOUT_EDIT_DEBT,
  ROUTE_LOANS_LOAN_CALCULATOR,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { AddButton } from '@/features/applicant/AddedItem'
import type { Debt, Liability, Offer } from '../../offer/types'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { OTHER_PROVIDER_NUMBER } from '../../shared/loansConstants'
import { SETTLEMENT_STATUS } from '../../shared/loansEnums'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { addLiability, changeDebtBank, editLiability } from '../buyOut'
import { LiabilityRow } from '../components/LiabilityRow'
import { SettlementBreakup } from '../components/SettlementBreakup'
import { useSettlement } from '../useSettlement'

type Changed = {
  debts: Debt[]
  /** The bank's list, as `withoutChoices` returns it. */
  listed: string
  /** The offer's debts that the changes belong to, until they are settled. */
  from?: string
}

const withoutChoices = (debts: Debt[]) =>
  JSON.stringify(debts, (key, value) => (key === 'settleId' && value !== SETTLEMENT_STATUS.CLOSED ? undefined : value))

export default function SettlementDetails({ navigation, offer }: ScreenProps & { offer: Offer }) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const { debts: offered = [] } = offer.liabilitiesInformation ?? {}
  const { updateMaxOffer } = useAppSelector(({ loans }) => loans.personalLoanJourney.configureOffer)
  // A new offer starts from the last changes, if the bank still lists the same debts. A settled one has the changes
  // already, or another choice of the previous step.
  const [isNew] = useState(!updateMaxOffer.response)
  const [changed, setChanged] = useKept<Changed>(CUSTOMER, 'debts')
  const from = JSON.stringify(offered)
  const listed = withoutChoices(offered)
  const isMeant = isNew ? changed?.listed === listed : changed?.from === from
  const debts = changed && isMeant ? changed.debts : offered
  const setDebts = (next: Debt[]) =>
    setChanged({ listed: isNew || !changed ? listed : changed.listed, from, debts: next })
  const { settle, waiting } = useSettlement(offer, () => {
    if (changed) setChanged({ ...changed, from: undefined })
    navigation.popTo(ROUTE_LOANS_LOAN_CALCULATOR)
  })

  const edit = ({ providerNo, bankName }: Debt, liability: Liability) =>
    navigation.navigate(ROUTE_LOANS_BUYOUT_EDIT_DEBT, {
      editLiabilityValues: { bankName, ...liability, providerNo },
      onEdit: (values) => {
        const edited = editLiability(debts, providerNo, liability.id, values)
        // Changes the bank of the whole group, except for manually added debts: each of them has its own bank.
        setDebts(
          values.bankName && providerNo !== OTHER_PROVIDER_NUMBER
            ? changeDebtBank(edited, providerNo, values.bankName)
            : edited,
        )
        successFloatingMessage(dispatch, lt('buyOut.addEditDebt.edit.updateMessage'), true)
      },
    })
  const add = () =>
    navigation.navigate(ROUTE_LOANS_BUYOUT_ADD_DEBT, {
      onAdd: (liability) => setDebts(addLiability(debts, liability, lt('buyOut.settlementDetails.addedLiabilites'))),
    })

  return (
    <ContainerWithCustomHeader
      title={lt('buyOut.screenTitle')}
      progress={0.8}
      heading={lt('buyOut.settlementDetails.title')}
      intro={lt('buyOut.settlementDetails.description')}
      action={{ label: lt('actions.continue'), onPress: () => settle(debts), loading: waiting }}
    >
      {debts.map((debt) => (
        <Section key={debt.providerNo} title={debt.bankName} gap="xs">
          {debt.liabilities.map((liability) => (
            <LiabilityRow
              key={liability.id}
              liability={liability}
              debt={debt}
              onSelect={(settleId) => setDebts(editLiability(debts, debt.providerNo, liability.id, { settleId }))}
              onEdit={() => edit(debt, liability)}
            />
          ))}
        </Section>
      ))}
      <AddButton label={lt('buyOut.addEditDebt.add.title')} onPress={add} />
      <SettlementBreakup offer={offer} debts={debts} />
    </ContainerWithCustomHeader>
  )
}
