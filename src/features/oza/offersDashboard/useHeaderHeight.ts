import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import type { RootState } from '@/core/app/rootReducer'
import { useAppSelector } from '@/core/state/useAppSelector'

type View = RootState['offersDashboard']['dashboard']

/** The measured height of the picture at the top of a page, and its setter. */
export function useHeaderHeight(
  field: 'dashboardImageBgHeight' | 'cashbackBgHeight',
  set: (height: number) => UnknownAction,
) {
  const dispatch = useDispatch()
  return {
    height: useAppSelector((state): View[typeof field] => state.offersDashboard.dashboard[field]),
    onHeight: (height: number) => void dispatch(set(height)),
  }
}
