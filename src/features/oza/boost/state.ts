import type { Source } from '@/core/journey/sources'
import { Endpoints } from '@/core/network/endpoints'
import { fetchContent } from '@/core/network/fetchContent'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { answered, defineOrder, defineRead, listIn } from '@/core/state/defineRequest'
import { bareTypes } from '@/core/state/requestState'
import { accLoanDep } from '@/features/products/holdings/state'
import { newFundsIn } from './deposits'
import { CREATE_ERROR_TYPE, JOIN_ERROR_TYPE, JOIN_GROUP_ERRORCODE, NOT_ELIGIBLE } from './joinErrors'
import type { BoostConfig, BoostDeposit, Group, GroupDetails, GroupIcon } from './types'

export const fetchOzaBoostStatus = defineRead<void, { activeGroups?: boolean }>('FETCH_OZA_BOOST_STATUS', () =>
  get(Endpoints.OZA_BOOST_STATUS),
)

export const ozaBoostConfig = defineRead<void, BoostConfig>('OZA_BOOST_CONFIG', () => get(Endpoints.OZA_BOOST_CONFIG), {
  handleInlineError: true,
})

export const ozaBoostFetchGroups = defineRead<void, Group[]>(
  'OZA_BOOST_FETCH_GROUPS',
  () => get(Endpoints.BOOST_GET_GROUPS),
  { response: listIn },
)

export const ozaBoostFetchDeposits = defineRead<void, BoostDeposit[]>('OZA_BOOST_FETCH_DEPOSITS', () =>
  get(Endpoints.BOOST_GET_DEPOSITS),
)

const joinCodes = [...Object.keys(JOIN_ERROR_TYPE), JOIN_GROUP_ERRORCODE]
const groupByCode = (code: string) => get(`${Endpoints.BOOST_GROUP_REFERRAL}/${encodeURIComponent(code)}`)

export const boostGroupReferral = defineRead<string, Group>('BOOST_GROUP_REFERRAL', groupByCode, {
  needsData: true,
  codes: joinCodes,
})
export const boostgroupHistory = defineRead<string, GroupDetails>('BOOST_GROUP_CHAT', groupByCode, { needsData: true })

export const boostGroupIconList = defineRead<string, GroupIcon[]>('BOOST_GROUP_ICON_LIST', async (language) => {
  const icons = await fetchContent(fillPath(Endpoints.BOOST_GROUP_AVATARS_LIST, { time: Date.now(), language }))
  return answered(Array.isArray(icons) ? icons : [])
})

const membership = [fetchOzaBoostStatus, ozaBoostFetchGroups]
const savings = [ozaBoostFetchDeposits, accLoanDep]

export const boostGroupCreate = defineOrder<{ groupName: string; avatarLink?: string; displayName: boolean }, Group>(
  'BOOST_GROUP_CREATE',
  (group) => post(Endpoints.BOOST_GROUP_CREATE, group),
  { refreshes: membership, codes: [...CREATE_ERROR_TYPE, NOT_ELIGIBLE] },
)

export const boostGroupJoin = defineOrder<{ groupCode: string; displayName: boolean }>(
  'BOOST_GROUP_JOIN',
  (member) => post(Endpoints.BOOST_GROUP_JOIN, member),
  { refreshes: membership, whole: true, needsBody: true, codes: joinCodes },
)

export const ozaBoostMakeDepositTransferInfo = defineRead<
  void,
  { financialTxnNumber?: string; source?: { accounts?: Source[] } }
>('OZA_BOOST_MAKE_DEPOSIT_INFO', () => get(fillPath(Endpoints.ACCOUNT_LISTING, { type: 'transfer-options' })), {
  types: bareTypes('OZA_BOOST_MAKE_DEPOSIT_INFO', 'OZA_BOOST_MAKE_DEPOSIT_INFO_CLEAR'),
  showsMoney: true,
})

export const ozaBoostGetNewFundsInfo = defineRead<{ groupCode: string }, { newFunds?: number }>(
  'OZA_BOOST_GET_NEW_FUNDS_INFO',
  (group) => get(fillPath(Endpoints.BOOST_GET_NEW_FUNDS_AMOUNT, group)),
  {
    types: { request: 'OZA_BOOST_GET_NEW_FUNDS_INFO', failure: 'OZA_BOOSTGET_NEW_FUNDS_INFO_ERROR' },
    response: (body?: { data?: unknown }) => ({ newFunds: newFundsIn(body?.data) }),
  },
)

export const ozaBoostMakeDepositSubmit = defineOrder<
  { groupCode: string; accountNo: string; amount: number; finTxnNo: string },
  { reference?: string; interestRate?: number }
>('OZA_BOOST_MAKE_DEPOSIT_SUBMIT', (deposit) => post(Endpoints.BOOST_MAKE_DEPOSIT_SUBMIT, deposit), {
  types: { failure: 'OZA_BOOST_MAKE_DEPOSIT_SUBMIT_ERROR' },
  refreshes: [ozaBoostFetchGroups, boostgroupHistory, ...savings],
})

/** A member's deposits are paid back on leaving, which requires a `finTxnNo`. */
export const boostGroupLeave = defineOrder<
  { groupCode: string; finTxnNo?: string },
  { amount?: number; toAccount?: string }
>('BOOST_GROUP_LEAVE', (member) => post(Endpoints.BOOST_GROUP_LEAVE, member), {
  refreshes: [...membership, ...savings],
})

export const boostReducer = combineReducers({
  groupCreation: boostGroupCreate.reducer,
  groupJoin: combineReducers({ groupReferral: boostGroupReferral.reducer, groupJoin: boostGroupJoin.reducer }),
  groupHistory: boostgroupHistory.reducer,
  avatar: boostGroupIconList.reducer,
  dashboard: combineReducers({
    viewGroups: ozaBoostFetchGroups.reducer,
    viewDeposits: ozaBoostFetchDeposits.reducer,
    config: ozaBoostConfig.reducer,
  }),
  makeDeposit: combineReducers({
    transferInfo: ozaBoostMakeDepositTransferInfo.reducer,
    newFunds: ozaBoostGetNewFundsInfo.reducer,
    submit: ozaBoostMakeDepositSubmit.reducer,
  }),
  groupLeave: boostGroupLeave.reducer,
  status: fetchOzaBoostStatus.reducer,
})
