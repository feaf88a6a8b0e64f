import type { AppHeaderProps } from '@/core/components/headers/AppHeader'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'

/** Web pages shown in the app. */
export const webPageRoutes = journey('signedIn', () => import('./WebPagesStack'), {
  [names.ROUTE_WEBVIEW_LOAED]: screen<{ url?: string; title?: string; headerProps?: AppHeaderProps }>({ shared: true }),
  [names.ROUTE_SMILES_WEBVIEW]: screen<object>(),
})

/** The bank's own pages, available without signing in. */
export const publicPageRoutes = journey('always', () => import('./PublicPagesStack'), {
  [names.ROUTE_REFER_AND_EARN]: screen({ needs: ActionKeys.SERVICES_REFERRAL_VIEW }),
  [names.ROUTE_VELMORA_OFFERS]: screen(),
})
