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
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { addLiability, changeDebtBank, editLiability } from '../buyOut'
import { LiabilityRow } from '../components/LiabilityRow'
import { SettlementBreakup } from '../components/SettlementBreakup'
import { useSettlement } from '../useSettlement'

export default function SettlementDetails({ navigation, offer }: ScreenProps & { offer: Offer }) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const { debts: offered = [] } = offer.liabilitiesInformation ?? {}
  const { updateMaxOffer } = useAppSelector(({ loans }) => loans.personalLoanJourney.configureOffer)
  // A new offer starts from the last changes. A settled one has them already, or another choice of the previous step.
  const [isNew] = useState(!updateMaxOffer.response)
  const [changed, setChanged] = useKept<{ from: string; debts: Debt[] }>(CUSTOMER, 'debts')
  const from = JSON.stringify(offered)
  const debts = changed && (isNew || changed.from === from) ? changed.debts : offered
  const setDebts = (next: Debt[]) => setChanged({ from, debts: next })
  const { settle, waiting } = useSettlement(offer, () => navigation.popTo(ROUTE_LOANS_LOAN_CALCULATOR))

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
