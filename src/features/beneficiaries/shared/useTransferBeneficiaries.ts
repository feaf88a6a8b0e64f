import { currentLanguage } from '@/core/i18n/texts'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { quickRemitBeneficiaries, transferBeneficiaries } from '../state'
import { type Beneficiary, TransferType } from './vocabulary'

const useLists = () => useAppSelector((state) => state.beneficiaries.moneyTransferBene.beneficiariesListView)

function byNickname(list: Beneficiary[]) {
  const { compare } = new Intl.Collator(currentLanguage())
  return [...list].sort((one, other) => compare(one.nickname ?? '', other.nickname ?? ''))
}

/** The list for one kind of transfer, sorted by nickname. Quick remit has a list of its own. */
export function useBeneficiariesOf(type: string) {
  const isQuickRemit = type === TransferType.QUICK_REMIT
  const list = useRead(isQuickRemit ? quickRemitBeneficiaries : transferBeneficiaries)
  const { beneficiaries, qrBeneficiaries } = useLists()
  const response = isQuickRemit ? qrBeneficiaries : beneficiaries
  return { ...list, response: response && byNickname(response) }
}

/** All beneficiaries for transfers, without duplicates and sorted by nickname, and those that quick remit can pay. */
export function useTransferBeneficiaries() {
  const transfers = useRead(transferBeneficiaries)
  const quickRemit = useRead(quickRemitBeneficiaries)
  const { beneficiaries, qrBeneficiaries } = useLists()
  const both = [...(beneficiaries ?? []), ...(qrBeneficiaries ?? [])]
  const all = [...new Map(both.map((one) => [one.id, one])).values()]
  // Waits for both lists, unless the second one fails.
  const isThere = beneficiaries && (qrBeneficiaries || (quickRemit.error && all.length))
  return {
    response: isThere ? byNickname(all) : null,
    qrBeneficiaries: qrBeneficiaries ?? [],
    loading: transfers.loading || quickRemit.loading,
    error: transfers.error ?? quickRemit.error,
    retry: () => {
      transfers.retry()
      quickRemit.retry()
    },
  }
}
