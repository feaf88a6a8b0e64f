import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead } from '@/core/state/defineRequest'

export type IbanLetter = { letterInBase64: string }

export const salaryIbanLetter = defineRead<{ accountNumber: string; toWhom: string }, IbanLetter>(
  'GENERATE_SALARY_IBAN_LETTER',
  (letter) =>
    post(Endpoints.CASA_IBAN_LETTER_DOWNLOAD, {
      // The endpoint serves all letters and requires these fields, although this letter needs no one-time password.
      otp: '',
      dpPublicKeyIndex: 14,
      dpRandomNumber: '0',
      challengeToken: '0',
      balanceLetter: false,
      ibanLetter: true,
      paperCopy: false,
      singleAccount: true,
      debitAmountAccountNo: '',
      ...letter,
    }),
  {
    types: {
      success: 'GENERATE_SALARY_IBAN_LETTER_REQUEST_SUCCESS',
      failure: 'GENERATE_SALARY_IBAN_LETTER_REQUEST_FAILURE',
      clear: 'GENERATE_SALARY_IBAN_LETTER_REQUEST_CLEAR',
    },
    response: ({ status, data }: { status?: string; data?: IbanLetter }) => {
      if (status !== 'success' || !data?.letterInBase64)
        throw { errorCode: 'GENERATION_ERROR', message: 'IBAN  Generation failed' }
      return data
    },
  },
)
export const { clear: clearGenerateSalaryIbanLetter } = salaryIbanLetter

export const salaryTransferReducer = combineReducers({
  salaryTransferGenerateIbanLetterReducer: salaryIbanLetter.reducer,
})
