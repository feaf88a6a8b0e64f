/*
 * Lists the facts of the deposit supplied by useDeposit, headed by the holder's name.
 */
import { useTexts } from '@/core/i18n/useTexts'
import { useSession } from '@/core/session/useSession'
import { InfoPage } from '../components/InfoPage'
import { useDeposit } from '../useDeposit'

export default function DepositInfo() {
  const text = useTexts('products.depositDetails')
  const { fullName } = useSession().sessionInfo
  // The name comes from the session and not from the deposit, so the row shows the signed-in
  // customer. The deposit values are placed in the rows without further formatting.
  const { dealReferenceNumber, depositAmount, maturityAmount, maturityDate } = useDeposit()
  return (
    <InfoPage
      title={text('depositInfo')}
      rows={[
        [text('depositHolderName'), fullName],
        [text('referenceNumber'), dealReferenceNumber],
        [text('depositAmount'), depositAmount],
        [text('maturityAmount'), maturityAmount],
        [text('maturityDate'), maturityDate],
      ]}
    />
  )
}
