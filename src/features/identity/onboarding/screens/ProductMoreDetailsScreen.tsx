/*
 * Shows the further details of one product, taken wholly from the route's parameters. Without
 * `moreDetails` the page still opens, with heading, title and details undefined.
 */
import { Page } from '@/core/components'
import { ROUTE_ONBOARDING_PRODUCTS_SELECTION_MORE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Benefits } from '../components/Benefits'

export default function ProductMoreDetailsScreen({
  route,
}: ScreenProps<typeof ROUTE_ONBOARDING_PRODUCTS_SELECTION_MORE>) {
  const { heading, title, details } = route.params.moreDetails ?? {}
  return (
    <Page title={heading} intro={title}>
      <Benefits details={details} />
    </Page>
  )
}
