import { buildConfig } from '@/core/config/buildConfig'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { accLoanDep } from '@/features/products/holdings/state'
import { TYPES_OF_LETTERS } from '../shared/casaConstants'
import type { Contact } from '../shared/delivery'
import { lastOf, type Receipt, refusable } from '../shared/state'

export type LetterCode = keyof typeof TYPES_OF_LETTERS

/** In dirhams. */
export const PAPER_COPY_CHARGE = Number(buildConfig.PAPER_LETTER_CHARGE)

export type Letter = Contact & { selectedTypeOfLetter: LetterCode; paperCopy: boolean; registerdMail: string }
type LetterAccount = {
  addresseeName: string
  accountNo: string
  debitAmountAccountNo: string
  isReleationShipLevel: boolean
}
type LetterOrder = {
  ibanLetter: boolean
  balanceLetter: boolean
  paperCopy: boolean
  singleAccount: boolean
  accountNumber: string
  toWhom: string
  debitAmountAccountNo: string
}

export const setLetterRequestData = defineAction<Letter>('SET_LETTER_REQUEST_DATA')
export const setLetterRelationOrSelectAccount = defineAction<LetterAccount>('SET_LETTER_RELATION_OR_SELECT_ACCOUNT')

export const letterRequest = defineOrder<LetterOrder, Receipt>(
  'LETTER',
  (body) => post(Endpoints.LETTER_REQUEST_ENDPOINT, body),
  { ...refusable, refreshes: [accLoanDep] },
)

export const setLetterRequestDataReducer = combineReducers({
  holeData: lastOf<Letter>(setLetterRequestData, {
    selectedTypeOfLetter: 'IBAN',
    paperCopy: false,
    registerdMail: '',
    addressLines: [],
    phoneNumber: '',
  }),
  secondHoleData: lastOf<LetterAccount>(setLetterRelationOrSelectAccount, {
    addresseeName: '',
    accountNo: '',
    debitAmountAccountNo: '',
    isReleationShipLevel: false,
  }),
})
