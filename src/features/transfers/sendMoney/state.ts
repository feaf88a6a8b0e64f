import { createReducer } from '@reduxjs/toolkit'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { type ApiFailure, defineAction } from '@/core/state/requestState'
import { beneficiaryDeletion } from '@/features/beneficiaries/state'
import { followsTransfers } from '@/features/products/shared/transferReads'
import { ChargeBearer, PAY_NOW, type Purpose, type SourcesAnswer, type TransferSource } from '../shared/vocabulary'
import { addModifyBeneficiary } from './addBeneficiary/state'
import { ServiceTypeCodes, type TransferRoute } from './moneyTransferConstants'
import { notesOf, onlyBySwift, type PaymentNotes } from './paymentNotes'
import type { MissingFields, Payee, PaymentSchedule, Promotion } from './types'

/** The accounts and cards to pay from, the customer's accounts to pay to, and the transfer's number. */
export const fetchAccountsRequest = followsTransfers(
  defineRead<void, SourcesAnswer>(
    'FETCH_ACCOUNTS',
    () => get(fillPath(Endpoints.ACCOUNT_LISTING, { type: 'transfer-options' })),
    { needsData: true },
  ),
)

type Suggested = Pick<NonNullable<SourcesAnswer['source']>, 'suggestedAccount' | 'suggestedCard'>

/**
 * The customer's choices in the form. `transferOf` adds the defaults for missing ones. The bank's quotes aren't stored
 * here, so that they can't become stale.
 */
export type MoneyTransfer = {
  /** The form that these choices belong to. A new form resets them. */
  visit?: string
  /** The beneficiary whose change or deletion was last sent to the bank. */
  changing?: string
  accounts: {
    /** The last response stays stored, so that the form can show a source immediately. */
    listing?: SourcesAnswer
    /** The bank's first suggestion. It stays the same while the form is open. */
    suggested?: Suggested
    selectedAccount?: TransferSource
  }
  beneficiaries: {
    selectedBeneficiary?: Payee
    missingFields?: MissingFields
    missingFieldValues?: Record<string, string>
  }
  currencies: { selectedCurrency?: string }
  purposeOfPayments: { selectedPurposeOfPayment?: Purpose }
  paymentDetails: PaymentNotes & {
    transferAmount: string
    paymentSchedule: PaymentSchedule
    selectedServiceCharge: ChargeBearer
    selectedTransferType?: TransferRoute
    selectedSourceOfFund?: string
    selectedPromoCode?: Promotion
    termsAndConditionsAccepted: boolean
    /** Set while the customer uses a deal. `dealNumber` follows once the bank has accepted it. */
    fxDeal?: { dealNumber?: string }
  }
}

export const initialState: MoneyTransfer = {
  accounts: {},
  beneficiaries: {},
  currencies: {},
  purposeOfPayments: {},
  paymentDetails: {
    ...notesOf({}),
    transferAmount: '',
    paymentSchedule: { type: PAY_NOW },
    selectedServiceCharge: ChargeBearer.SENDER,
    termsAndConditionsAccepted: true,
  },
}

export const initiateTransfer = defineAction<string>('INITIATE_TRANSFER')
export const selectAccount = defineAction<TransferSource>('SELECT_ACCOUNT')
export const selectBeneficiary = defineAction<MoneyTransfer['beneficiaries']>('SELECT_BENEFICIARY')
export const saveMissingFieldValues = defineAction<Record<string, string>>('SAVE_MISSING_FIELD_VALUES')
export const selectCurrency = defineAction<string>('SELECT_CURRENCY')
export const selectPurposeOfPayment = defineAction<Purpose | undefined>('SELECT_POP')
export const updateTransferAmount = defineAction<string>('UPDATE_TRANSFER_AMOUNT')
export const setPaymentNote = defineAction<Partial<PaymentNotes>>('SET_PAYMENT_NOTE')
export const setPaymentSchedule = defineAction<PaymentSchedule>('SET_PAYMENT_SCHEDULE')
export const selectServiceCharges = defineAction<ChargeBearer>('SELECT_SERVICE_CHARGES')
export const updateTransferType = defineAction<TransferRoute>('UPDATE_TRANSFER_TYPE')
export const selectSourceOfFund = defineAction<string>('SELECT_SOURCE_OF_FUND')
export const setSelectedPromoCode = defineAction<Promotion>('SET_SELECTED_PROMO_CODE')
export const clearSelectedPromoCode = defineAction('CLEAR_SELECTED_PROMO_CODE')
export const selectTncFlag = defineAction<boolean>('SELECT_TNC_FLAG')
export const setFxDeal = defineAction<{ dealNumber?: string }>('SET_FX_DEAL')
export const clearFxDealDetails = defineAction('CLEAR_FX_DEAL_DETAILS')

type Details = MoneyTransfer['paymentDetails']
const setDetails = (state: MoneyTransfer, details: Partial<Details>) =>
  void Object.assign(state.paymentDetails, details)

/**
 * Removes a beneficiary from the form when it was changed or deleted, or may have been, because the form would show stale
 * data. After a refusal everything stays as it was entered.
 */
const withoutChanged = (state: MoneyTransfer): MoneyTransfer =>
  state.changing && state.changing === state.beneficiaries.selectedBeneficiary?.id
    ? { ...initialState, visit: state.visit, accounts: state.accounts }
    : state
const unlessRefused = (state: MoneyTransfer, { payload }: { payload: ApiFailure }) =>
  payload.isLost ? withoutChanged(state) : state

export const moneyTransferReducer = createReducer(initialState, (on) =>
  on
    .addCase(fetchAccountsRequest.success, (state, { payload }) => {
      state.accounts.listing = payload
      state.accounts.suggested ??= payload.source
    })
    .addCase(initiateTransfer, ({ accounts: { listing } }, { payload: visit }) => ({
      ...initialState,
      visit,
      accounts: { listing, suggested: listing?.source },
    }))
    .addCase(selectAccount, ({ visit, accounts }, { payload }) => ({
      ...initialState,
      visit,
      accounts: { ...accounts, selectedAccount: payload },
    }))
    .addCase(selectBeneficiary, ({ visit, accounts, beneficiaries, currencies }, { payload }) => {
      const isSame = beneficiaries.selectedBeneficiary?.accountNumber === payload.selectedBeneficiary?.accountNumber
      return { ...initialState, visit, accounts, beneficiaries: payload, currencies: isSame ? currencies : {} }
    })
    .addCase(addModifyBeneficiary.request, (state, { payload }) => {
      state.changing = payload.existingBeneficiaryId
    })
    .addCase(addModifyBeneficiary.success, withoutChanged)
    .addCase(addModifyBeneficiary.failure, unlessRefused)
    .addCase(beneficiaryDeletion.request, (state, { payload }) => {
      state.changing = payload.beneficiaryId
    })
    .addCase(beneficiaryDeletion.success, withoutChanged)
    .addCase(beneficiaryDeletion.failure, unlessRefused)
    .addCase(saveMissingFieldValues, ({ beneficiaries }, { payload }) => {
      beneficiaries.missingFieldValues = { ...beneficiaries.missingFieldValues, ...payload }
    })
    .addCase(selectCurrency, (state, { payload }) => {
      if (payload !== state.currencies.selectedCurrency) setDetails(state, { fxDeal: undefined })
      state.currencies.selectedCurrency = payload
    })
    .addCase(selectPurposeOfPayment, (state, { payload }) => {
      state.purposeOfPayments.selectedPurposeOfPayment = payload
    })
    .addCase(updateTransferType, (state, { payload }) => {
      state.purposeOfPayments = {}
      setDetails(state, { selectedTransferType: payload })
      if (payload === ServiceTypeCodes.QUICK_REMIT) setDetails(state, onlyBySwift)
    })
    .addCase(setPaymentSchedule, (state, { payload }) =>
      setDetails(state, { paymentSchedule: payload, ...(payload.type !== PAY_NOW && { fxDeal: undefined }) }),
    )
    .addCase(updateTransferAmount, (state, { payload }) => setDetails(state, { transferAmount: payload }))
    .addCase(setPaymentNote, (state, { payload }) => setDetails(state, payload))
    .addCase(selectServiceCharges, (state, { payload }) => setDetails(state, { selectedServiceCharge: payload }))
    .addCase(selectSourceOfFund, (state, { payload }) => setDetails(state, { selectedSourceOfFund: payload }))
    .addCase(setSelectedPromoCode, (state, { payload }) => setDetails(state, { selectedPromoCode: payload }))
    .addCase(clearSelectedPromoCode, (state) => setDetails(state, { selectedPromoCode: undefined }))
    .addCase(selectTncFlag, (state, { payload }) => setDetails(state, { termsAndConditionsAccepted: payload }))
    .addCase(setFxDeal, (state, { payload }) => setDetails(state, { fxDeal: payload }))
    .addCase(clearFxDealDetails, (state) => setDetails(state, { fxDeal: undefined })),
)
