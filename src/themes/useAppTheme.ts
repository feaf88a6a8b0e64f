import { useDispatch, useSelector } from 'react-redux'
import { clearRestore, selectTheme } from '@/core/state/appActions'
import type { RootState } from '@/core/app/rootReducer'
import type { SegmentChoice } from './selectTheme'

/** Lets a screen show the app in another segment's theme. */
export function useAppTheme() {
  const dispatch = useDispatch()
  const { theme = '', restore = '' } = useSelector((state: RootState) => state.app.setup)
  return {
    theme,
    restore,
    select: (choice: SegmentChoice) => {
      if (choice.userSegments !== theme) dispatch(selectTheme(choice))
    },
    clearRestore: () => {
      dispatch(clearRestore())
    },
  }
}
