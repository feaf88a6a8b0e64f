import type { RootState } from '@/core/app/rootReducer'
import type { Read } from './defineRequest'
import type { RequestState } from './requestState'
import { useAppSelector } from './useAppSelector'
import { useLast } from './useLast'
import { useRead } from './useRead'

/**
 * A response that the home has usually loaded into the store. It is fetched only if it isn't there, because a failed
 * refetch would take it from the home, too.
 */
export function useStoredRead<Response>(
  read: Read<void, Response>,
  select: (state: RootState) => RequestState<Response>,
  { skip = false } = {},
) {
  const stored = useAppSelector(select)
  const response = useLast(stored.response)
  const { loading } = useRead(read, undefined, { skip: skip || Boolean(response) })
  return { ...stored, response, loading: loading || stored.loading }
}
