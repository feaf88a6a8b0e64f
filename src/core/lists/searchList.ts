import type { UnknownAction } from 'redux'
import { takeLatest } from 'redux-saga/effects'
import { get } from '@/core/network/requests'
import { type ApiFailure, defineAction } from '@/core/state/requestState'
import { requestWorker } from '@/core/state/requestWorkflow'
import { isRecord } from '@/core/utils/records'

/** Most lists hold records, some just texts. */
export type Entry = string | Record<string, unknown>

type ListRequest = {
  url: string
  /** The dotted path of the list inside the answer; the answer itself is the list without it. */
  apiResponseKey?: string
}

export const getList = defineAction<ListRequest>('GET_LIST_REQUEST')
export const getListSuccess = defineAction<unknown>('GET_LIST_SUCCESS')
export const getListFailed = defineAction<ApiFailure>('GET_LIST_FAILURE')
export const getListClear = defineAction('GET_LIST_CLEAR')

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

const workerList = requestWorker({ success: getListSuccess, failure: getListFailed }, ({ url }: ListRequest) =>
  get(url),
)

export function* searchListWorkflow() {
  yield takeLatest(getList, workerList)
}
