import {
  ROUTE_INTERNATIONAL_BENE,
  ROUTE_INTERNATIONAL_BENE_ADD_BENE_DETAIL,
  ROUTE_INTERNATIONAL_BENE_DETAIL_FORM,
  ROUTE_NON_AED_UAE,
  ROUTE_NON_AED_UAE_ADD_BENE_DETAIL,
  ROUTE_NON_AED_UAE_BENE_DETAIL_FORM,
  ROUTE_NON_VELMORA_UAE,
  ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL,
  ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL_FORM,
  ROUTE_QR_BENE,
  ROUTE_QR_BENE_ADD_BENE_DETAIL,
  ROUTE_QR_BENE_DETAIL_FORM,
  ROUTE_WITHIN_VELMORA,
} from '@/core/navigation/routeNames'
import type { BankSearchType } from '../bankSearch/state'
import type { BeneficiaryKind } from '../shared/beneficiaryEnums'
import { type BankRecord, type CountryRules, TransferType } from '../shared/vocabulary'
import {
  addUpdateIMTBeneficiary,
  addUpdateNonVelmoraUAEBeneficiary,
  addUpdateWithinVelmoraBeneficiary,
  saveInternationalBene,
} from '../state'

/** The title, the steps and the order for each kind of beneficiary. */
export const kinds = {
  [TransferType.WITHIN_VELMORA]: {
    title: 'moneyTransferBene.withinVelmoraTitle',
    first: ROUTE_WITHIN_VELMORA,
    order: addUpdateWithinVelmoraBeneficiary,
  },
  [TransferType.LOCAL]: {
    title: 'moneyTransferBene.nonVelmoraUAE.aedBeneficiaryNonUAETitle',
    first: ROUTE_NON_VELMORA_UAE,
    bank: ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL,
    form: ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL_FORM,
    order: addUpdateNonVelmoraUAEBeneficiary,
  },
  [TransferType.NON_AED_LOCAL]: {
    title: 'moneyTransferBene.nonVelmoraUAE.aedBeneficiaryNonAEDUAETitle',
    first: ROUTE_NON_AED_UAE,
    bank: ROUTE_NON_AED_UAE_ADD_BENE_DETAIL,
    form: ROUTE_NON_AED_UAE_BENE_DETAIL_FORM,
    order: addUpdateIMTBeneficiary,
  },
  [TransferType.INTERNATIONAL]: {
    title: 'moneyTransferBene.addInternatinalBene',
    first: ROUTE_INTERNATIONAL_BENE,
    bank: ROUTE_INTERNATIONAL_BENE_ADD_BENE_DETAIL,
    form: ROUTE_INTERNATIONAL_BENE_DETAIL_FORM,
    order: saveInternationalBene,
  },
  [TransferType.QUICK_REMIT]: {
    title: 'moneyTransferBene.addQuickRemitBene',
    first: ROUTE_QR_BENE,
    bank: ROUTE_QR_BENE_ADD_BENE_DETAIL,
    form: ROUTE_QR_BENE_DETAIL_FORM,
    order: saveInternationalBene,
  },
} as const

/** The kinds that start with a search for the bank. */
export type OtherBankKind = Exclude<BeneficiaryKind, typeof TransferType.WITHIN_VELMORA>
export type AbroadKind = typeof TransferType.INTERNATIONAL | typeof TransferType.QUICK_REMIT

type Step = {
  kind: OtherBankKind
  selectedCountry: CountryRules
  /** The code that the bank was found by. Missing if it was found by the branch finder. */
  bankSearchType?: BankSearchType
}

export type BankStepParams = Step & { searchMultiResponse: [BankRecord, ...BankRecord[]] }
/** With the branch that the customer has confirmed and completed. */
export type DetailFormParams = Step & { searchResponse: BankRecord }
