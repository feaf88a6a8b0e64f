import { useDispatch } from 'react-redux'
import { useAppSelector } from '@/core/state/useAppSelector'
import { WealthInfoType } from '@/features/applicant/wealth/wealth'
import { type WealthItem, type WealthKind, setSowDetails } from './state'

/** The declaration, with functions that change one kind of wealth and keep the others. */
export function useSowItems() {
  const dispatch = useDispatch()
  const details = useAppSelector((state) => state.casa.onboarding.sowDetails)
  const itemsOf = (kind: WealthInfoType) => details[kind]?.properties ?? []
  const change = (kind: WealthInfoType, changes: WealthKind) =>
    dispatch(setSowDetails({ [kind]: { ...details[kind], ...changes } }))
  return {
    details,
    itemsOf,
    change,
    add: (kind: WealthInfoType, item: WealthItem) => change(kind, { properties: [...itemsOf(kind), item] }),
    remove: (kind: WealthInfoType, index: number) =>
      change(kind, { properties: itemsOf(kind).filter((_, at) => at !== index) }),
  }
}
