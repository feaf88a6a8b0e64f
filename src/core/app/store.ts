import { shareStore } from '@/core/state/store'
import { storeSetup } from './storeSetup'

export const { store, storePersistenceController } = storeSetup()
shareStore(store, storePersistenceController)
