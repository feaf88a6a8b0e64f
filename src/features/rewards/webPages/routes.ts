import { ROUTE_WEBVIEW_LOAED } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { AppHeaderProps } from '@/core/components/headers/AppHeader'

/** A web page shown in the app. */
export const webPageRoutes = journey('signedIn', () => import('./WebPagesStack'), {
  [ROUTE_WEBVIEW_LOAED]: screen<{ url?: string; title?: string; headerProps?: AppHeaderProps }>({ shared: true }),
})
