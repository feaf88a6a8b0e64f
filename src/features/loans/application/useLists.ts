import { useState } from 'react'
import type { Read } from '@/core/state/defineRequest'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'

/** A list is fetched once and kept until the customer logs out. */
export function useList<Item>(read: Read<void, Item[]>, held: Item[] | null) {
  const [kept] = useState(held?.length ? held : undefined)
  const state = useRead(read, undefined, { skip: Boolean(kept) })
  return { state, items: kept ?? state.response }
}

export const useLists = () => useAppSelector((state) => state.loans.common)
