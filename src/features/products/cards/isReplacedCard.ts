import { ProductStatus } from '@/core/components/products/productTypes'
import type { Amount } from '@/core/utils/amounts'
import { getString } from '@/core/utils/texts'

type Owing = { cardStatus?: string; outstandingBalance?: Amount; currentBalance?: Amount }

/** A blocked card without a balance: its debt has moved to the replacement card and is paid there. */
export function isReplacedCard({ cardStatus, outstandingBalance, currentBalance }: Owing) {
  const owed = getString(outstandingBalance ?? currentBalance)
  return cardStatus === ProductStatus.BLOCKED && owed !== '' && Number(owed) <= 0
}
