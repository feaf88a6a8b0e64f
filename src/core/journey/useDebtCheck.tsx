import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Sheet } from '@/core/components/sheets/Sheet'
import { useNavigation } from '@/core/navigation/screenProps'
import { type Read, refetchers } from '@/core/state/defineRequest'
import { type Amount, aed } from '@/core/utils/amounts'
import { useRevalidation } from './useRevalidation'
import './texts'

type Debt<Question, Answer> = {
  read: Read<Question, Answer>
  question: Question
  owedIn: (answer: Answer) => Amount
  /** Why nothing can be paid here any more. */
  whyNot?: (answer: Answer) => string | false
  /** What the customer has seen; where the bank told nothing, the payment goes out as it is. */
  seen: Amount
  paying: number
  /** What is taken from the customer, fees included. */
  total?: number
}

const known = (amount: Amount) => (amount || amount === 0 ? Number(amount) : undefined)

/**
 * Asks once more what is owed before it is paid: autopay, or somebody else, may have been quicker. The customer decides
 * when they would pay more than they owe, or wanted to pay everything and it is something else now.
 *
 *   const debt = useDebtCheck({ read: bill, question, owedIn, seen: 350, paying: 350 })
 *   <ReviewPage price={debt} action={{ …, onPress: () => send(payment), loading: waiting }}>
 */
export function useDebtCheck<Question, Answer>(debt: Debt<Question, Answer>) {
  const { read, question, owedIn, whyNot, paying, total = paying } = debt
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [seen, setSeen] = useState(known(debt.seen))
  const [changed, setChanged] = useState<{ owed?: number; reason?: string | false; pay: () => unknown }>()
  const { look, checking } = useRevalidation(read)

  const check = async (pay: () => unknown) => {
    if (seen === undefined) return pay()
    const answer = (await look(question)) ?? undefined
    const owed = answer && known(owedIn(answer))
    const reason = answer && whyNot?.(answer)
    const isFine = owed === undefined || owed === seen || (paying !== seen && paying <= owed)
    if (!reason && isFine) return pay()
    setChanged({ owed, reason, pay })
    // The pages beneath offer the old amount.
    const isThisDebt = (asked: unknown) => JSON.stringify(asked) === JSON.stringify(question)
    for (const askAgain of refetchers.get(read.request.type) ?? []) askAgain(isThisDebt)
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
