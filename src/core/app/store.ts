import { setJoining } from '@/core/state/joining'
import { shareStore } from '@/core/state/store'
import { storeSetup } from './storeSetup'

const { store, storePersistenceController, joinFeatures } = storeSetup()
shareStore(store, storePersistenceController)
setJoining(joinFeatures)

export { store, storePersistenceController }
