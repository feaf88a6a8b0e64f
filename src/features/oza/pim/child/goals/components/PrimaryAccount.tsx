/*
 * Shows the child's primary account as a slab, with a skeleton to stand in for it and a retry that
 * repeats the fetch made on mount.
 */
import { Loaded, SkeletonBlock } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { useOnMount } from '@/core/navigation/useOnMount'
import { usePimChildAccountDetails } from '../../usePimChildAccountDetails'

export function PrimaryAccount() {
  const text = useTexts('codes.oza.pim.child.myAccount')
  // The details are renamed to response because that is the name under which Loaded takes its
  // data.
  const { primaryAccountDetails: response, loading, error, fetchAccountDetails } = usePimChildAccountDetails()
  useOnMount(fetchAccountDetails)
  return (
    <Loaded state={{ response, loading, error }} onRetry={fetchAccountDetails} skeleton={<SkeletonBlock />}>
      {({ accountNo, availableBalance, currency }) => (
        <AccountSlab
          itemTitle={text('title')}
          accountNumber={accountNo}
          balance={availableBalance}
          currency={currency}
        />
      )}
    </Loaded>
  )
}
