import { ProductStatus } from '@/core/components/products/productTypes'
import type { Amount } from '@/core/utils/amounts'
import { getString } from '@/core/utils/texts'

type Owing = { cardStatus?: string; outstandingBalance?: Amount; currentBalance?: Amount }

/** A blocked card with nothing on it: what was owed stands on the card that has replaced it, and is paid there. */
export function isReplacedCard({ cardStatus, outstandingBalance, currentBalance }: Owing) {
  const owed = getString(outstandingBalance ?? currentBalance)
  return cardStatus === ProductStatus.BLOCKED && owed !== '' && Number(owed) <= 0
}
