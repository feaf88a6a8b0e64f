import { useDispatch, useSelector } from 'react-redux'
import type { UnknownAction } from 'redux'
import type { RootState } from '@/core/app/rootReducer'

type View = RootState['offersDashboard']['dashboard']

/** The height of the picture behind a page's top, as the page measures it. */
export function useHeaderHeight(
  field: 'dashboardImageBgHeight' | 'cashbackBgHeight',
  set: (height: number) => UnknownAction,
) {
  const dispatch = useDispatch()
  return {
    height: useSelector((state: RootState): View[typeof field] => state.offersDashboard.dashboard[field]),
    onHeight: (height: number) => void dispatch(set(height)),
  }
}
