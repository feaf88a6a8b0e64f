import { currentLanguage } from '@/core/i18n/texts'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { quickRemitBeneficiaries, transferBeneficiaries } from '../state'

/** All beneficiaries for transfers, without duplicates and sorted by nickname, and those that quick remit can pay. */
export function useTransferBeneficiaries() {
  const transfers = useRead(transferBeneficiaries)
  const quickRemit = useRead(quickRemitBeneficiaries)
  const { beneficiaries, qrBeneficiaries } = useAppSelector(
    (state) => state.beneficiaries.moneyTransferBene.beneficiariesListView,
  )
  const both = [...(beneficiaries ?? []), ...(qrBeneficiaries ?? [])]
  const all = [...new Map(both.map((one) => [one.id, one])).values()]
  const { compare } = new Intl.Collator(currentLanguage())
  // Waits for both lists, unless the second one fails.
  const isThere = beneficiaries && (qrBeneficiaries || (quickRemit.error && all.length))
  return {
    response: isThere ? all.sort((one, other) => compare(one.nickname ?? '', other.nickname ?? '')) : null,
    qrBeneficiaries: qrBeneficiaries ?? [],
    loading: transfers.loading || quickRemit.loading,
    error: transfers.error ?? quickRemit.error,
    retry: () => {
      transfers.retry()
      quickRemit.retry()
    },
  }
}
