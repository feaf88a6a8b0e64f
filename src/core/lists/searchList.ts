import type { UnknownAction } from 'redux'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { type ApiFailure } from '@/core/state/requestState'
import { isRecord } from '@/core/utils/records'

/** Most lists contain records, some only texts. */
export type Entry = string | Record<string, unknown>

type ListRequest = {
  url: string
  /** The dotted path of the list in the response. Without it, the response itself is the list. */
  apiResponseKey?: string
}

const searchList = defineRead<ListRequest>('GET_LIST', ({ url }) => get(url))
export const { request: getList, success: getListSuccess, failure: getListFailed, clear: getListClear } = searchList

type SearchListState = { error: ApiFailure | null; loading: boolean; list: Entry[]; apiResponseKey: string }

const initial: SearchListState = { error: null, loading: false, list: [], apiResponseKey: '' }

function listIn(answer: unknown, path: string): Entry[] {
  const found = path
    .split('.')
    .filter(Boolean)
    .reduce<unknown>((value, key) => (value as Record<string, unknown> | null | undefined)?.[key], answer)
  return Array.isArray(found) ? found.filter((entry) => typeof entry === 'string' || isRecord(entry)) : []
}

/** The list that the search screen shows. */
export function searchListReducer(state = initial, action: UnknownAction): SearchListState {
  if (getList.match(action))
    return { error: null, loading: true, list: [], apiResponseKey: action.payload.apiResponseKey ?? '' }
  if (getListSuccess.match(action))
    return { ...state, loading: false, list: listIn(action.payload, state.apiResponseKey) }
  if (getListFailed.match(action)) return { ...state, loading: false, list: [], error: action.payload }
  if (getListClear.match(action)) return initial
  return state
}
