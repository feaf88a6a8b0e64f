import type { AppHeaderProps } from '@/core/components/headers/AppHeader'
import {
  ROUTE_REFER_AND_EARN,
  ROUTE_SMILES_WEBVIEW,
  ROUTE_VELMORA_OFFERS,
  ROUTE_WEBVIEW_LOAED,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** Web pages shown in the app. */
export const webPageRoutes = journey('signedIn', () => import('./WebPagesStack'), {
  [ROUTE_WEBVIEW_LOAED]: screen<{ url?: string; title?: string; headerProps?: AppHeaderProps }>({ shared: true }),
  [ROUTE_SMILES_WEBVIEW]: screen<object>(),
})

/** The bank's own pages, which need no sign-in. */
export const publicPageRoutes = journey('always', () => import('./PublicPagesStack'), {
  [ROUTE_REFER_AND_EARN]: screen(),
  [ROUTE_VELMORA_OFFERS]: screen(),
})
