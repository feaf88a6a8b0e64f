import { backToDashboard } from '@/core/navigation/navigationService'
import type { Navigation } from '@/core/navigation/screenProps'

/** The back arrow of a tab's page, which it has only when the home has opened it. */
export const backHome = (navigation: Navigation, enableBack = false) =>
  enableBack &&
  (() => {
    navigation.setParams({ enableBack: false })
    backToDashboard()
  })
