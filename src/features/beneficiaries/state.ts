import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post, put } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction, type FamilyTypes } from '@/core/state/requestState'
import { followsTransfers } from '@/features/products/shared/transferReads'
import { type Beneficiary, type BeneficiaryDetails, BeneficiaryStatus } from './shared/vocabulary'

const lists: { request: { type: string } }[] = []
const listsAndRecords: typeof lists = []

/** Refetches a read of any feature whenever a beneficiary is added, renamed, activated or deleted. */
export function followsBeneficiaries<Read extends (typeof lists)[number]>(read: Read) {
  lists.push(read)
  listsAndRecords.push(read)
  return read
}

/** For the `refreshes` of another feature's order that changes a beneficiary. */
export const beneficiaryReads = listsAndRecords

export type BeneficiarySection = { sectionLabel: string; data?: Beneficiary[] }
export type ServiceType = { serviceTypeCode: string; subTypes?: string[] }

/** The `response` of a list of beneficiaries, which the bank returns flat or in sections. */
export const inOneList = <One extends Beneficiary>({ data = [] }: { data?: (One | BeneficiarySection)[] }) =>
  data.flatMap((one) => ('sectionLabel' in one ? ((one.data ?? []) as One[]) : one))

// A refused transfer may be to a beneficiary who was deleted on another phone.
const listOf = (name: string, typeParam: string) =>
  followsBeneficiaries(
    followsTransfers(
      defineRead<void, Beneficiary[]>(
        name,
        () => get(fillPath(Endpoints.MY_MONEY_TRANSFER_BENEFICIARES_ENDPOINT, { typeParam })),
        // Without a body it is unknown whether there are beneficiaries.
        { needsData: true, response: (body?: Parameters<typeof inOneList>[0]) => (body ? inOneList(body) : undefined) },
      ),
    ),
  )

export const transferBeneficiaries = listOf('FETCH_MONEY_TRANSFER_BENEFICIARIES', 'money-transfer')
export const quickRemitBeneficiaries = listOf('FETCH_MONEY_TRANSFER_QR_BENEFICIARIES', 'quick-remit')

/** The kinds of beneficiary that the customer can add. */
export const beneficiariesServiceType = defineRead<void, ServiceType[]>(
  'FETCH_MONEY_TRANSFER_BENEFICIARIES_SERVICE_TYPE',
  () => get(Endpoints.MONEY_TRANSFER_SERVICE_TYPE_ENDPOINT),
  { needsData: true },
)

/** The fields of a beneficiary that may have changed since the list was fetched. */
export const beneficiaryById = defineRead<{ beneficiaryId: string }, Partial<Beneficiary>>(
  'GET_BENE_BY_ID',
  ({ beneficiaryId }) => get(fillPath(Endpoints.BILL_PAYMENT_DETECTION_ENDPOINT, { beneficiaryId })),
  { needsData: true },
)
// Not in `lists`, because a deleted beneficiary can't be refetched.
listsAndRecords.push(beneficiaryById)

/** Refusals of a new beneficiary that only its journeys have texts for. */
export const refusalCodes = ['BN-1001', 'BN-4008', 'BN-4011', 'BN-4036', 'DUPLICATE_NICKNAME']

export type Renaming = { id: string; nickname: string; serviceTypeCode?: string }
type AddOrUpdate =
  | { updateMode: true; data: Renaming }
  | { updateMode?: false; data: Partial<BeneficiaryDetails> & Record<string, unknown> }

const addOrRename = (name: string, addAt: string, types?: FamilyTypes) =>
  defineOrder<AddOrUpdate, Beneficiary>(
    name,
    ({ updateMode, data }) => (updateMode ? put(Endpoints.NICK_NAME_BENEFICIARY_ENDPOINT, data) : post(addAt, data)),
    {
      types,
      needsData: true,
      // The bank may return only the fields that it has set itself.
      response: ({ data }: { data?: Beneficiary }, { data: given }) => data && { ...given, ...data },
      codes: refusalCodes,
      refreshes: listsAndRecords,
    },
  )

/** Adds or renames a beneficiary of any kind, including billers and cards. */
export const addUpdateBeneficiary = addOrRename(
  'ADD_UPDATE_BILL_PAY_BENEFICIARY',
  Endpoints.ADD_EDIT_BENEFICIARY_ENDPOINT,
  { success: 'ADD_UPDATE__BILL_PAY_BENEFICIARY_SUCCESS', clear: 'FORM_BILL_PAY_BENEFICIARY_CLEAR' },
)
export const addUpdateWithinVelmoraBeneficiary = addOrRename(
  'ADD_UPDATE_WITHIN_VELMORA_BENEFICIARY',
  Endpoints.ADD_EDIT_BENEFICIARY_ENDPOINT,
)
export const addUpdateNonVelmoraUAEBeneficiary = addOrRename(
  'ADD_UPDATE_NON_VELMORA_UAE_BENEFICIARY',
  Endpoints.ADD_EDIT_BENEFICIARY_ENDPOINT,
)
/** Adds an account in the UAE with another currency, and renames all beneficiaries that count as international. */
export const addUpdateIMTBeneficiary = addOrRename(
  'ADD_UPDATE_IMT_UAE_BENEFICIARY',
  Endpoints.MONEY_TRANSFER_NON_AED_WITHIN_UAE_BENEFICIARIES_ENDPOINT,
)
export const saveInternationalBene = addOrRename(
  'SAVE_INTERNATIONAL_BENEFICIARY',
  Endpoints.ADD_EDIT_BENEFICIARY_ENDPOINT,
  { request: 'SAVE_INTERNATIONAL_BENEFICIARY' },
)

type Activation = { beneficiaryId: string; data?: object; draft?: Partial<Beneficiary> }

/**
 * The response may contain only the changed fields, so it is merged into the draft. It may lack the status if the
 * beneficiary can be paid at once, and the draft's status is outdated.
 */
function activated(draft: Partial<Beneficiary> | undefined, answer: Beneficiary): Beneficiary {
  const known = { ...draft, ...answer }
  const isCooling = /[1-9]/.test(String(known.activeAfterDuration ?? ''))
  const { IN_COOLING_PERIOD, ACTIVE } = BeneficiaryStatus
  return { ...known, status: answer.status ?? (isCooling ? IN_COOLING_PERIOD : ACTIVE) }
}

/** Starts the cooling period of a draft, or of a beneficiary that the bank has deactivated. */
export const beneficiaryActivation = defineOrder<Activation, Beneficiary>(
  'ACTIVATE_BENEFICIARY',
  ({ beneficiaryId, data = {} }) =>
    post(fillPath(Endpoints.ACTIVATE_BENEFICIARY_BY_ID_ENDPOINT, { beneficiaryId }), data),
  {
    types: { clear: 'CLEAR_ACTIVATION_STATE' },
    needsData: true,
    response: ({ data }: { data?: Beneficiary }, { draft }) => data && activated(draft, data),
    refreshes: listsAndRecords,
  },
)

/** Whether the beneficiary has scheduled transfers or standing instructions. */
export const checkForPLSI = defineRead<{ beneficiaryId: string }, { exists: boolean }>(
  'CHECK_OUTSTANDING_PL_SI',
  (data) => post(Endpoints.BENEFICIARY_PL_SI_EXISTS, data),
  {
    types: { request: 'CHECK_OUTSTANDING_PL_SI' },
    response: ({ data }: { data?: { exists?: unknown } }) =>
      typeof data?.exists === 'boolean' ? { exists: data.exists } : undefined,
    needsData: true,
  },
)

/** `cancelPayLaterSI`: the customer knows that the beneficiary's scheduled transfers are cancelled, too. */
type Deletion = { beneficiaryId: string; cancelPayLaterSI?: boolean }

export const beneficiaryDeletion = defineOrder<Deletion, { success: true; beneficiaryId: string }>(
  'DELETE_BILL_PAYMENT_BENEFICIARIES',
  ({ beneficiaryId, ...body }) => put(fillPath(Endpoints.DELETE_BENEFICIARY_BY_ID_ENDPOINT, { beneficiaryId }), body),
  {
    types: { clear: 'CLEAR_DELETE_BILL_PAYMENT_BENEFICIARIES' },
    response: (_, { beneficiaryId }) => ({ success: true, beneficiaryId }),
    refreshes: lists,
  },
)

export const onNickNameUpdatedSuccess = defineAction('NICKNAME_UPDATED_SUCCESS')
export const resetNickNameUpdated = defineAction('CLEAR_NICKNAME_UPDATE')

function nickNameReducer(state = { nicknameUpdated: false }, action: UnknownAction) {
  if (onNickNameUpdatedSuccess.match(action)) return { nicknameUpdated: true }
  return resetNickNameUpdated.match(action) && state.nicknameUpdated ? { nicknameUpdated: false } : state
}

/** The last lists, which are shown during a refetch. */
type ListView = { beneficiaries: Beneficiary[] | null; qrBeneficiaries: Beneficiary[] | null }
const noLists: ListView = { beneficiaries: null, qrBeneficiaries: null }

function beneficiariesListViewReducer(state = noLists, action: UnknownAction): ListView {
  if (transferBeneficiaries.success.match(action)) return { ...state, beneficiaries: action.payload }
  if (quickRemitBeneficiaries.success.match(action)) return { ...state, qrBeneficiaries: action.payload }
  if (!beneficiaryDeletion.success.match(action)) return state
  const others = (list: Beneficiary[] | null) => list && list.filter(({ id }) => id !== action.payload.beneficiaryId)
  return { beneficiaries: others(state.beneficiaries), qrBeneficiaries: others(state.qrBeneficiaries) }
}

export const moneyTransferBene = combineReducers({
  nickNameReducer,
  beneficiariesListView: beneficiariesListViewReducer,
})
