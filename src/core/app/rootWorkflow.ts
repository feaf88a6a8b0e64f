import { countriesWorkflow } from '@/core/lists/countries'
import { searchListWorkflow } from '@/core/lists/searchList'
import { cardsWorkflow } from '@/features/cards/workflow'
import { dashboardWorkflows } from '@/features/dashboard/workflow'
import { watchDigitalAuthorization } from '@/features/digitalAuthorization/workflow'
import { offersDashboardWorkflow } from '@/features/oza/offersDashboard/workflow'
import { productsWorkflow } from '@/features/products/workflow'

/** Every feature's watcher, a line each. They are loaded after the first screen and run for the life of the app. */
export const featureWatchers: (() => Generator)[] = [
  cardsWorkflow,
  countriesWorkflow,
  dashboardWorkflows,
  offersDashboardWorkflow,
  productsWorkflow,
  searchListWorkflow,
  watchDigitalAuthorization,
]
