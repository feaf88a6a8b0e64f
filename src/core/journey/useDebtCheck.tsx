import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Sheet } from '@/core/components/sheets/Sheet'
import { useNavigation } from '@/core/navigation/screenProps'
import { type Read, refetchers } from '@/core/state/defineRequest'
import { type Amount, aed } from '@/core/utils/amounts'
import { useRevalidation } from './useRevalidation'
import './texts'

type Debt<Payload, Response> = {
  read: Read<Payload, Response>
  question: Payload
  owedIn: (response: Response) => Amount
  /** Returns the reason if nothing can be paid here any more. */
  whyNot?: (response: Response) => string | false
  /** The debt that was shown to the customer. Without one, the payment is sent unchecked. */
  seen: Amount
  paying: number
  /** What the customer is charged, including fees. */
  total?: number
}

const known = (amount: Amount) => (amount || amount === 0 ? Number(amount) : undefined)

/**
 * Refetches a debt before the customer pays it, because autopay or somebody else may have paid it in the meantime. The
 * customer has to decide if they would pay more than they owe, or if they pay the full debt and it has changed.
 *
 *   const debt = useDebtCheck({ read: bill, question, owedIn, seen: 350, paying: 350 })
 *   <ReviewPage price={debt} action={{ …, onPress: () => send(payment), loading: waiting }}>
 */
export function useDebtCheck<Payload, Response>(debt: Debt<Payload, Response>) {
  const { read, question, owedIn, whyNot, paying, total = paying } = debt
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [seen, setSeen] = useState(known(debt.seen))
  const [changed, setChanged] = useState<{ owed?: number; reason?: string | false; pay: () => unknown }>()
  const { revalidate, checking } = useRevalidation(read)

  const check = async (pay: () => unknown) => {
    if (seen === undefined) return pay()
    const response = (await revalidate(question)) ?? undefined
    const owed = response && known(owedIn(response))
    const reason = response && whyNot?.(response)
    const isFine = owed === undefined || owed === seen || (paying !== seen && paying <= owed)
    if (!reason && isFine) return pay()
    setChanged({ owed, reason, pay })
    // The covered screens still show the old amount.
    const isThisDebt = (payload: unknown) => JSON.stringify(payload) === JSON.stringify(question)
    for (const refetch of refetchers.get(read.request.type) ?? []) refetch(isThisDebt)
  }
  const close = () => setChanged(undefined)
  const owed = changed?.owed ?? 0

  return {
    check,
    checking,
    notice: changed && (
      <Sheet
        title={t('journey.debt.title')}
        text={
          changed.reason ||
          t(owed > 0 ? 'journey.debt.changed' : 'journey.debt.paid', { owed: aed(owed), amount: aed(total) })
        }
        secondary={
          !changed.reason && {
            label: t('journey.debt.pay', { amount: aed(total) }),
            onPress: () => {
              close()
              setSeen(owed)
              changed.pay()
            },
          }
        }
        action={{
          label: t(owed > 0 ? 'journey.debt.change' : 'journey.debt.leave'),
          onPress: () => {
            close()
            navigation.goBack()
          },
        }}
        onDismiss={close}
      />
    ),
  }
}
