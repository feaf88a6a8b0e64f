import { useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'

/** Reads the store: `const { loading, error } = useAppSelector((state) => state.products.nickname)`. */
export const useAppSelector = useSelector.withTypes<RootState>()
