/*
 * Gives a screen the `theme` and `restore` values of the app's setup, with functions that dispatch
 * changes to the store.
 */
import { useDispatch } from 'react-redux'
import { isLoggedIn } from '@/core/network/tokens'
import { clearRestore, selectTheme, showBrand } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { SegmentChoice } from './selectTheme'

/** Lets a screen show the app in another segment's theme. */
export function useAppTheme() {
  const dispatch = useDispatch()
  const { theme = '', restore = '' } = useAppSelector((state) => state.app.setup)
  return {
    theme,
    restore,
    select: (choice: SegmentChoice) => {
      // Only the segment is compared, so a choice that differs just in country or user type
      // dispatches nothing. The login state is read at each call.
      if (choice.userSegments !== theme) dispatch((isLoggedIn() ? selectTheme : showBrand)(choice))
    },
    clearRestore: () => {
      dispatch(clearRestore())
    },
  }
}
