import { Loaded, SkeletonBlock } from '@/core/components'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { useChildText } from '../../useChildText'
import { usePimChildAccountDetails } from '../../usePimChildAccountDetails'

export function PrimaryAccount() {
  const text = useChildText('myAccount')
  const { primaryAccountDetails: response, loading, error, fetchAccountDetails } = usePimChildAccountDetails()
  useOnOpen(fetchAccountDetails)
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
