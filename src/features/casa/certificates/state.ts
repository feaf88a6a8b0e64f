import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import type { Amount } from '@/core/utils/amounts'
import type { DateInput } from '@/core/utils/dates'
import { accLoanDep, vm } from '@/features/products/holdings/state'
import { type Receipt, refusable, settled } from '../shared/state'

export const CERTIFICATE_PRICE = 1000

export type CertificateGroup = {
  noOfCertificates?: number | string
  transactionAmount?: Amount
  presentValue?: Amount
  /** "A" while the customer holds the certificate. */
  status?: string
  certificateStartNum?: string
  certificateEndNum?: string
  issueDate?: DateInput
}
export type Holdings = { totalAmount?: string; exVmCert?: number | string; typeList?: CertificateGroup[] }
export type CertificateOrder = { noOfCertificates: number; amount: number; accountNumber: string }

export const isHeld = ({ status }: CertificateGroup) => status === 'A'
export const valueOf = ({ presentValue, transactionAmount }: CertificateGroup) =>
  Number(presentValue) || Number(transactionAmount) || 0

export const getVM = defineRead<void, { holeData: Holdings; typeListFilter: CertificateGroup[] }>(
  'GET_VELMORA_TAVRINOR',
  () => get(Endpoints.GET_VELMORA_TAVRINOR_ENDPOINT),
  {
    types: { request: 'GET_VELMORA_TAVRINOR' },
    needsData: true,
    response: ({ data }: { data?: Holdings }) =>
      data && { holeData: data, typeListFilter: data.typeList?.filter(isHeld) ?? [] },
  },
)

export const nextDrawDate = defineRead<void, DateInput>(
  'GET_NEXT_DRAW_DATE',
  () => get(Endpoints.GET_NEXT_DRAW_DATE_ENDPOINT),
  { types: { request: 'GET_NEXT_DRAW_DATE' } },
)

const refreshes = [vm, getVM, accLoanDep]
export const createVM = defineOrder<CertificateOrder, Receipt>(
  'CREATE_VELMORA_TAVRINOR_CERTIFICATE',
  (body) => post(Endpoints.CREATE_VELMORA_TAVRINOR_CERTIFICATE_ENDPOINT, body),
  { ...refusable, refreshes },
)
export const encashVM = defineOrder<CertificateOrder & { certificateStartNum?: string }, Receipt>(
  'CALL_ENCASH_API',
  (body) => post(Endpoints.ENCASH_VELMORA_TAVRINOR_CERTIFICATE_ENDPOINT, body),
  { ...settled, types: { request: 'CALL_ENCASH_API_START' }, refreshes },
)

export const certificateReducers = {
  getVM: getVM.reducer,
  setEncashVM: encashVM.reducer,
  nextDrawDate: nextDrawDate.reducer,
}
