import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import type { RootState } from '@/core/app/rootReducer'
import { useAppSelector } from '@/core/state/useAppSelector'

type View = RootState['offersDashboard']['dashboard']

/** The height of the picture behind a page's top, as the page measures it. */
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
