import { useState } from 'react'
import { useAppSelector } from '@/core/state/useAppSelector'

/**
 * The product whose page has led here. A screen keeps it, whichever product is selected on a page that opens over it, but
 * hears of its own one's new nickname.
 */
export function useSelectedProduct() {
  const selected = useAppSelector((state) => state.products.productDetails.selectedItem)
  const [own, setOwn] = useState(selected)
  const isOwn = selected !== null && selected.identifier === own?.identifier
  if (isOwn && selected !== own) setOwn(selected)
  return isOwn ? selected : own
}
