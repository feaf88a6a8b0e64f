import { useState } from 'react'
import { useAppSelector } from '@/core/state/useAppSelector'

/**
 * The product that was selected when the screen opened. A covering page may select another one, which is ignored.
 * Changes of the same product, such as a new nickname, are returned.
 */
export function useSelectedProduct() {
  const selected = useAppSelector((state) => state.products.productDetails.selectedItem)
  const [own, setOwn] = useState(selected)
  const isOwn = selected !== null && selected.identifier === own?.identifier
  if (isOwn && selected !== own) setOwn(selected)
  return isOwn ? selected : own
}
