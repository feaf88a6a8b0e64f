import { ProductStatus } from '@/core/components/products/productTypes'
import type { Amount } from '@/core/utils/amounts'

type Owing = { cardStatus?: string; outstandingBalance?: Amount; currentBalance?: Amount }

/** A blocked card with nothing on it: what was owed stands on the card that has replaced it, and is paid there. */
export const isReplacedCard = ({ cardStatus, outstandingBalance, currentBalance }: Owing) =>
  cardStatus === ProductStatus.BLOCKED && Number(outstandingBalance ?? currentBalance) <= 0
