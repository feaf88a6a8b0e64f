import { watchTemporaryFiles } from '@/core/files/workflow'
import { dashboardWorkflows } from '@/features/dashboard/workflow'
import { watchOlderTransactionsWorkflow } from '@/features/products/older/workflow'
import { watchWalletSession } from '@/features/wallet/sdk/session'

/** Every feature's watcher, a line each. They are loaded after the first screen and run for the life of the app. */
export const featureWatchers: (() => Generator)[] = [
  watchTemporaryFiles,
  dashboardWorkflows,
  watchOlderTransactionsWorkflow,
  watchWalletSession,
]
